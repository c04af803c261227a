import { Activity } from 'react';

import { useIsSplashScreenVisible } from '@/bootstrap/splash/SplashScreenContext';
import { Screen } from '@/components/screen/Screen';
import { TAB_BAR_HEIGHT } from '@/components/tabBars/headerTabBarStyles';
import { HOMEPAGE_HEADER_HEIGHT } from '@/components/theme/styles/homepageHeaderStyles';
import { ProgressionContext, useProgression } from '@/features/progression/useProgression';
import { HomepageBackground } from './HomepageBackground';
import { HomepageContent } from './HomepageContent';
import { HomepageProvider } from './HomepageProvider';
import { HomepageContext, useHomepage } from './useHomepage';

/** Where a member lands: her week with the next workout to start, her programme, and her favourite workouts. */
export function Homepage() {
  return (
    <HomepageProvider>
      <Screen scroll={false} top={HOMEPAGE_HEADER_HEIGHT + TAB_BAR_HEIGHT} backdrop={<HomepageBackground />}>
        <ContentBehindSplash />
      </Screen>
    </HomepageProvider>
  );
}

/** Drawn behind the splash; its entrance waits until it can be seen. */
function ContentBehindSplash() {
  const isSplashScreenVisible = useIsSplashScreenVisible();
  // Handed in anew: React can lose what a context tells a hidden Activity, and the old week would stay for good.
  const progression = useProgression();
  const homepage = useHomepage();
  return (
    <Activity mode={isSplashScreenVisible ? 'hidden' : 'visible'}>
      <ProgressionContext value={progression}>
        <HomepageContext value={homepage}>
          <HomepageContent />
        </HomepageContext>
      </ProgressionContext>
    </Activity>
  );
}
