import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CustomSplashscreen } from '@/bootstrap/splash/CustomSplashscreen';
import { useCustomSplashscreen } from '@/bootstrap/splash/useCustomSplashscreen';
import { startServices } from './startServices';

const loadApp = () => import('./AppBehindSplash');
type LoadedApp = Awaited<ReturnType<typeof loadApp>>;
/** A browser fetches it as a file of its own, beside the splash; a phone has it and would only draw the splash later. */
const fetched = process.env.EXPO_OS === 'web' ? loadApp() : undefined;

startServices();

/** The splash is drawn first and alone; while it plays, everything else loads behind it. */
export function App() {
  const [loaded, setLoaded] = useState<LoadedApp>();
  const { renderSplashscreen, splashscreenCallback, canLeave, onFirstContent } = useCustomSplashscreen(loaded !== undefined);
  return (
    <View style={styles.root}>
      <SafeAreaProvider>
        <AppLoader onLoad={setLoaded} />
        {loaded && <loaded.AppBehindSplash isSplashScreenVisible={renderSplashscreen} onFirstContent={onFirstContent} />}
      </SafeAreaProvider>
      {renderSplashscreen && <CustomSplashscreen canLeave={canLeave} callback={splashscreenCallback} />}
    </View>
  );
}

/**
 * Drawn when the phone's window is there. Before it Android tells of no status bar, and the layouts, which are measured as
 * they load, would stand under the clock.
 */
function AppLoader({ onLoad }: { onLoad: (app: LoadedApp) => void }) {
  useEffect(() => void (fetched ?? loadApp()).then(onLoad), [onLoad]);
  return null;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
