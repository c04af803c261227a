import { Activity } from 'react';

import { useIsSplashScreenVisible } from '../../bootstrap/splash/SplashScreenContext';
import { TAB_BAR_HEIGHT } from '../../components/tabBars/headerTabBarStyles';
import { Screen } from '../../components/screen/Screen';
import { HOMEPAGE_HEADER_HEIGHT } from '../../components/theme/styles/homepageHeaderStyles';
import { HomepageBackground } from './HomepageBackground';
import { HomepageContent } from './HomepageContent';
import { HomepageProvider } from './HomepageProvider';

/** Where a member lands: her week with the next workout to start, her programme, and her favourite workouts. */
export function Homepage() {
  const isSplashScreenVisible = useIsSplashScreenVisible();
  return (
    <HomepageProvider>
      <Screen scroll={false} top={HOMEPAGE_HEADER_HEIGHT + TAB_BAR_HEIGHT} backdrop={<HomepageBackground />}>
        {/* Drawn behind the splash; its entrance waits until it can be seen. */}
        <Activity mode={isSplashScreenVisible ? 'hidden' : 'visible'}>
          <HomepageContent />
        </Activity>
      </Screen>
    </HomepageProvider>
  );
}
