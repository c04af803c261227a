import { type ActiveNewFeatureBanner, getNewFeatureState, isBannerVisible } from './newFeatureState';

const at = (day: number, hour = 0, minute = 0, second = 0) => Date.UTC(2026, 4, day, hour, minute, second);
const date = (day: number) => new Date(at(day)).toISOString();
const banner = {
  countdownStartDate: date(1),
  countdownEndDate: date(5),
  displayStartDate: date(5),
  displayEndDate: date(12),
} as ActiveNewFeatureBanner;
const wanted = { shouldDisplayNewFeatureBanner: true, shouldDisplayNewFeatureCountdown: true };

test('a banner counts down, goes live by itself and ends', () => {
  expect(getNewFeatureState(banner, at(2, 20, 55, 30))).toEqual({
    countdown: { days: 2, hours: 3, minutes: 5 },
    isCountdownActive: true,
    isNewFeatureBannerLive: false,
  });
  expect(getNewFeatureState(banner, at(5) - 1000).isNewFeatureBannerLive).toBe(false);
  expect(getNewFeatureState(banner, at(5)).isNewFeatureBannerLive).toBe(true);
  expect([0, 1, 5, 12].map((day) => isBannerVisible(banner, at(day), wanted))).toEqual([false, true, true, true]);
  expect(isBannerVisible(banner, at(12) + 1, wanted)).toBe(false);
});

test('closed during its countdown it comes back live; closed live it stays away', () => {
  const closedEarly = { ...wanted, shouldDisplayNewFeatureCountdown: false };
  expect([3, 6].map((day) => isBannerVisible(banner, at(day), closedEarly))).toEqual([false, true]);
  expect(isBannerVisible(banner, at(6), { ...wanted, shouldDisplayNewFeatureBanner: false })).toBe(false);
});

test('without a countdown it is live from its first day', () => {
  const plain = { ...banner, countdownStartDate: null, countdownEndDate: null };
  expect(getNewFeatureState(plain, at(6))).toMatchObject({ isCountdownActive: false, isNewFeatureBannerLive: true });
});

test.each<[string, Partial<ActiveNewFeatureBanner>, boolean[]]>([
  ['the end', { displayEndDate: null }, [false, false, true, true]],
  ['the beginning, which is then the end of its countdown', { displayStartDate: null }, [false, false, true, false]],
  ['all dates', { displayStartDate: null, displayEndDate: null, countdownEndDate: null }, [true, true, true, true]],
])('a banner without %s is open there', (_, missing, shown) => {
  const closedEarly = { ...wanted, shouldDisplayNewFeatureCountdown: false };
  expect([0, 3, 6, 30].map((day) => isBannerVisible({ ...banner, ...missing }, at(day), closedEarly))).toEqual(shown);
  expect(getNewFeatureState({ ...banner, ...missing }, at(6)).isNewFeatureBannerLive).toBe(true);
});
