import type { SelfUserFieldsFragment } from '@/definitions/graphql/generated';

/** For tests: a member as the backend answers her. */
export const testMember: SelfUserFieldsFragment = {
  id: 'member-1',
  firstName: 'Anna',
  lastName: 'Lind',
  profilePicture: null,
  credentials: {
    pinCode: null,
    intercomHashAndroid: null,
    intercomHashIOS: null,
    intercomHashWeb: null,
    intercomJwtAndroid: null,
    intercomJwtIOS: null,
    intercomJwtWeb: null,
  },
  settings: {
    locale: 'zh-TW',
    unitSystem: 'IMPERIAL',
    workoutSounds: null,
    profilePictureUsageAllowed: true,
    coachingPushNotificationsAllowed: null,
    preventSleepMode: null,
    measurementUnits: 'METRIC',
  },
  activeProgramId: null,
  createdAt: '2026-01-01T08:00:00.000Z',
  email: 'anna@veza.example',
  platform: 'ANDROID',
  onboardingMatchingAnswers: null,
  shouldDisplayOnboarding: false,
  webFunnelAnalytics: null,
  registrationSource: null,
  role: 'USER',
  birthDate: null,
  coaches: [],
  clientDetails: null,
};

/** What the backend answers while a profile is fetched. */
export const profileAnswers = (member: Partial<SelfUserFieldsFragment> = {}, numberOfWorkoutDone = 3) => ({
  GetSelfUser: () => ({ data: { selfUser: { ...testMember, ...member } } }),
  UserWorkoutsDoneAllTime: () => ({ data: { userStats: { numberOfWorkoutDone } } }),
  UpdateSelfUser: () => ({ data: { updateSelfUser: testMember } }),
  GetFavoriteWorkouts: () => ({ data: { workoutFavorites: { total: 1, data: [{ workoutId: 'w1' }] } } }),
  GetFavoriteArticles: () => ({ data: { articleFavorites: { total: 0, data: [] } } }),
  GetFavoriteRecipes: () => ({ data: { recipeFavorites: { total: 0, data: [] } } }),
});
