import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';

import { useGetActiveNewFeatureBannerQuery } from '@/definitions/graphql/generated';
import { useSteadyAboveWeek } from '@/features/progression/useSteadyAboveWeek';
import { useSettingsStore } from '@/store/modules/userSettings';
import { now } from '@/utils/clock';
import { type ActiveNewFeatureBanner, isBannerVisible } from './newFeatureState';

/** The banner as the backend has it. A new one undoes what she closed before. */
function useLoadNewFeatureBanner(): ActiveNewFeatureBanner | null {
  const { data: latest, isError } = useGetActiveNewFeatureBannerQuery();
  const data = useSteadyAboveWeek(latest, latest?.activeNewFeatureBanner?.id);
  const isKnown = data !== undefined && !isError;
  const id = data?.activeNewFeatureBanner?.id;
  useEffect(() => {
    const settings = useSettingsStore.getState();
    if (!isKnown || id === settings.currentActiveNewFeatureBannerId) return;
    settings.setCurrentActiveNewFeatureBannerId(id);
    settings.setShouldDisplayNewFeatureBanner(true);
    settings.setShouldDisplayNewFeatureCountdown(true);
  }, [isKnown, id]);
  return data?.activeNewFeatureBanner ?? null;
}

/** Shows the banner in its time, unless she has closed it. */
export const withNewFeatureBanner = (Banner: ComponentType<{ activeNewFeatureBanner: ActiveNewFeatureBanner }>) =>
  function WithNewFeatureBanner() {
    const banner = useLoadNewFeatureBanner();
    const shouldDisplayNewFeatureBanner = useSettingsStore((settings) => settings.shouldDisplayNewFeatureBanner);
    const shouldDisplayNewFeatureCountdown = useSettingsStore((settings) => settings.shouldDisplayNewFeatureCountdown);
    const isFocused = useIsFocused();
    const [time, setTime] = useState(now);
    useEffect(() => {
      setTime(now());
    }, [banner, shouldDisplayNewFeatureBanner, shouldDisplayNewFeatureCountdown, isFocused]);

    if (!banner) return null;
    const wanted = { shouldDisplayNewFeatureBanner, shouldDisplayNewFeatureCountdown };
    return isBannerVisible(banner, time, wanted) ? <Banner activeNewFeatureBanner={banner} /> : null;
  };
