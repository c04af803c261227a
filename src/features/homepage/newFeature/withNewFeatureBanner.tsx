import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

import { useGetActiveNewFeatureBannerQuery } from '@/definitions/graphql/generated';
import { useProgression } from '@/features/progression/useProgression';
import { useSettingsStore } from '@/store/modules/userSettings';
import { now } from '@/utils/clock';
import { type ActiveNewFeatureBanner, isBannerVisible } from './newFeatureState';

/**
 * Once her week stands, another banner would move it under her finger: a late one waits until she comes back to the
 * screen.
 */
function useSteadyBanner() {
  const { data, isError } = useGetActiveNewFeatureBannerQuery();
  const { currentWeek, customWeek } = useProgression();
  const isWeekInView = useIsFocused() && currentWeek !== null && !customWeek.loading;
  const [steady, setSteady] = useState<{ data: typeof data }>();
  const settle = useEffectEvent(() => setSteady({ data }));
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- once for each visit, with what is known by then
    if (isWeekInView) settle();
  }, [isWeekInView]);
  const isOther = steady && steady.data?.activeNewFeatureBanner?.id !== data?.activeNewFeatureBanner?.id;
  return { data: isOther ? steady.data : data, isError };
}

/** The banner as the backend has it. A new one undoes what she closed before. */
function useLoadNewFeatureBanner(): ActiveNewFeatureBanner | null {
  const { data, isError } = useSteadyBanner();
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
