import type { AppleCredential } from '../platform/appleSignIn';
import { keyValueStorage } from '../platform/keyValueStorage';
import { setPinCodeInKeychain } from '../utils/pinCode';
import { useAuthStore } from './modules/auth';
import { useExploreBadgesStore } from './modules/exploreBadges';
import { useFavoritesStore } from './modules/favorites';
import { useOnboardingStore } from './modules/onboarding';
import { useProfileStore } from './modules/userProfile';
import { type UserSettings, useSettingsStore, WorkoutMode } from './modules/userSettings';
import { parseAnswers } from './profileSideEffects';

const LEGACY_KEY = 'persist:root';

type LegacyPart = Record<string, unknown>;

const SETTINGS = [
  'autoLaunchSetTimer',
  'generalNotifications',
  'locale',
  'notificationPermissionRequested',
  'pinCodeEnabled',
  'preventSleepMode',
  'supportNotifications',
  'shouldAskForGuidedMode',
  'trainingNotifications',
  'unitSystem',
  'withWorkoutWarmup',
  'workoutSounds',
  'profilePictureUsageAllowed',
  'haptics',
] as const satisfies (keyof UserSettings)[];

const PROFILE = [
  'activeProgramId',
  'email',
  'firstName',
  'id',
  'lastName',
  'createdAt',
  'registrationSource',
] as const;

/** The record in a JSON text; empty when there is none. */
function parse(text: unknown): LegacyPart {
  try {
    const value: unknown = JSON.parse(String(text));
    return typeof value === 'object' && value !== null ? (value as LegacyPart) : {};
  } catch {
    return {};
  }
}

/** Only members that were saved: what is missing must not replace a default with nothing. */
function pick(part: LegacyPart, names: readonly string[]): LegacyPart {
  return Object.fromEntries(names.filter((name) => part[name] !== undefined).map((name) => [name, part[name]]));
}

function getWorkoutMode({ workoutGuidedMode, workoutMode }: LegacyPart): LegacyPart {
  if (typeof workoutGuidedMode === 'boolean') {
    return { workoutMode: workoutGuidedMode ? WorkoutMode.GUIDED : WorkoutMode.ADVANCED };
  }
  return Object.values<unknown>(WorkoutMode).includes(workoutMode) ? { workoutMode } : {};
}

/** Copies the state that the first versions saved under one key into the stores, then removes it. */
export async function copyLegacyState(): Promise<void> {
  const saved = await keyValueStorage.getItem(LEGACY_KEY);
  if (saved === null) return;
  const root = parse(saved);
  const [auth, badges, favorites, profile] = [root.auth, root.exploreBadges, root.favorites, root.userProfile].map(
    parse,
  );

  const answers = parseAnswers(String(profile.onboardingMatchingAnswers));
  if (answers) useOnboardingStore.setState({ onboardingMatchingAnswers: answers });

  useAuthStore.setState(pick(auth, ['connected']));
  if (auth.appleSignInCredentials) {
    useAuthStore.getState().setAppleSignInCredentials(auth.appleSignInCredentials as AppleCredential);
  }
  useExploreBadgesStore.setState(pick(badges, ['ongoingChallengeBadgeDisplayed', 'upcomingChallengeBadgeDisplayed']));
  useFavoritesStore.setState({
    workoutIds: toIds(favorites.workout),
    articleIds: toIds(favorites.article),
    recipeIds: toIds(favorites.recipe),
  });
  await copyProfile(profile);
  useSettingsStore.setState({ ...pick(profile, SETTINGS), ...getWorkoutMode(profile) });

  await keyValueStorage.removeItem(LEGACY_KEY);
}

const toIds = (list: unknown): string[] => (Array.isArray(list) ? list : []);

async function copyProfile(profile: LegacyPart): Promise<void> {
  const picture = profile.profilePicture as { url?: string } | null | undefined;
  const { credentials } = useProfileStore.getState();
  useProfileStore.setState({
    ...pick(profile, PROFILE),
    profilePicture: picture?.url ? { url: picture.url } : null,
    ...(profile.intercomHashIOS !== undefined && {
      credentials: { ...credentials, ...pick(profile, ['intercomHashAndroid', 'intercomHashIOS', 'pinCode']) },
    }),
  });
  if (typeof profile.pinCode === 'string') await setPinCodeInKeychain(profile.pinCode);
}
