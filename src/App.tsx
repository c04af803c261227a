import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBehindSplash } from './AppBehindSplash';
import { CustomSplashscreen } from './bootstrap/splash/CustomSplashscreen';
import { useCustomSplashscreen } from './bootstrap/splash/useCustomSplashscreen';
import { startServices } from './startServices';

startServices();

/** The splash is drawn first and alone; while it plays, everything else loads behind it. */
export function App() {
  const { renderSplashscreen, splashscreenCallback } = useCustomSplashscreen();
  const [isSplashDrawn, setIsSplashDrawn] = useState(false);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- two drawings are the point
  useEffect(() => setIsSplashDrawn(true), []);
  return (
    <View style={styles.root}>
      {isSplashDrawn && <AppBehindSplash isSplashScreenVisible={renderSplashscreen} />}
      {renderSplashscreen && <CustomSplashscreen callback={splashscreenCallback} />}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
