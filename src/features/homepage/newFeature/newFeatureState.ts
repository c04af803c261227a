import type { GetActiveNewFeatureBannerQuery } from '@/definitions/graphql/generated';
import { getRemainingTime } from '@/utils/date';

export type ActiveNewFeatureBanner = NonNullable<GetActiveNewFeatureBannerQuery['activeNewFeatureBanner']>;

type Moment = string | null | undefined;
/** Both ends belong to it. */
const isWithin = (time: number, from: Moment, to: Moment) =>
  Boolean(from && to) && time >= new Date(from!).getTime() && time <= new Date(to!).getTime();

/** What she hasn't closed yet: each part of a banner's life on its own. */
interface Wanted {
  shouldDisplayNewFeatureBanner: boolean;
  shouldDisplayNewFeatureCountdown: boolean;
}

export const isBannerVisible = (banner: ActiveNewFeatureBanner, time: number, wanted: Wanted) =>
  (wanted.shouldDisplayNewFeatureBanner && isWithin(time, banner.displayStartDate, banner.displayEndDate)) ||
  (wanted.shouldDisplayNewFeatureCountdown && isWithin(time, banner.countdownStartDate, banner.countdownEndDate));

/** Where the banner stands at `time`: counting down to its feature, or live. */
export function getNewFeatureState(banner: ActiveNewFeatureBanner, time: number) {
  const countdown = getRemainingTime(banner.countdownEndDate, time);
  const isOver = countdown.days + countdown.hours + countdown.minutes === 0;
  const isInDisplay = isWithin(time, banner.displayStartDate, banner.displayEndDate);
  return {
    countdown,
    isCountdownActive: isWithin(time, banner.countdownStartDate, banner.countdownEndDate),
    isNewFeatureBannerLive: isOver && (isInDisplay || !banner.countdownStartDate),
  };
}
