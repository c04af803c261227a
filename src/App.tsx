import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomSplashscreen } from '@/bootstrap/splash/CustomSplashscreen';
import { useCustomSplashscreen } from '@/bootstrap/splash/useCustomSplashscreen';
import { startServices } from './startServices';

const loadApp = () => import('./AppBehindSplash');
/** A browser fetches it as a file of its own, beside the splash; a phone has it and would only draw the splash later. */
const fetched = process.env.EXPO_OS === 'web' ? loadApp() : undefined;

startServices();

/** The splash is drawn first and alone; while it plays, everything else loads behind it. */
export function App() {
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof loadApp>>>();
  const { renderSplashscreen, splashscreenCallback, canLeave, onFirstContent } = useCustomSplashscreen(loaded !== undefined);
  useEffect(() => void (fetched ?? loadApp()).then(setLoaded), []);
  return (
    <View style={styles.root}>
      {loaded && <loaded.AppBehindSplash isSplashScreenVisible={renderSplashscreen} onFirstContent={onFirstContent} />}
      {renderSplashscreen && <CustomSplashscreen canLeave={canLeave} callback={splashscreenCallback} />}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
