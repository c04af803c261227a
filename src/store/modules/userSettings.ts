import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import type { Locale } from '@/localisation/languages';
import { isAndroidAlarmPermissionSupported } from '@/utils/os';
import { savedAs } from '../persistence';
import { onSessionEnd } from '../personalData';
import { settingsFields } from '../settingsFields';

/** The workout player. */
export const WorkoutMode = { ADVANCED: 'advanced', GUIDED: 'guided', IMMERSIVE: 'immersive' } as const;
export type WorkoutMode = (typeof WorkoutMode)[keyof typeof WorkoutMode];

export type UnitSystem = 'metric' | 'imperial';

/** What the member prefers, and what the interface has already shown her on this device. */
export interface UserSettings {
  autoLaunchSetTimer: boolean;
  locale: Locale | null;
  notificationPermissionRequested: unknown;
  cleverTapUserId: string | null;
  pinCodeEnabled: boolean | null;
  isPinCodeSuggestionAppeared: boolean;
  preventSleepMode: boolean;
  shouldAskForGuidedMode: boolean;
  supportNotifications: boolean;
  generalNotifications: boolean;
  trainingNotifications: boolean;
  coachingFeedbackNotifications: boolean;
  /** Of the weights in exercises. */
  unitSystem: UnitSystem;
  /** Of the member's body. */
  measurementUnits?: UnitSystem;
  withWorkoutWarmup: boolean;
  workoutMode: WorkoutMode;
  workoutSounds: boolean;
  workoutMusic: boolean;
  profilePictureUsageAllowed: boolean | null;
  haptics: boolean;
  triedWorkoutModes: Record<WorkoutMode, boolean>;
  workoutModesConfirmSeen: Record<'guided' | 'advanced', boolean>;
  immersiveWorkoutTooltipSeen: boolean;
  /** Moved to the reminders store, whose migration reads it here. */
  measurementTrackingNotifications: boolean;
  immersiveWorkoutTutorialSeen: boolean;
  swappedExercisesAnnouncementSeen: boolean;
  shouldDisplayRotationOverlay: boolean;
  askedForReviewOnWeekCompletion: boolean;
  shouldDisplayWorkoutSurveyModal: boolean;
  shouldDisplayNewFeatureBanner: boolean;
  shouldDisplayNewFeatureCountdown: boolean;
  isHealthAppConnected: boolean;
  coachingNotificationPopupSeen: boolean;
  /** Dates are ISO 8601 texts. */
  foodJournalNotificationPopupLastSeenDate: string | null;
  dailyCheckInNotificationPopupSeen: boolean;
  currentActiveNewFeatureBannerId?: string;
  programStartedModalDisplayedAt?: string;
  hasSeenProgramStartedReminderModal?: boolean;
}

interface UserSettingsActions {
  setLocale: (locale: Locale) => void;
  setPinCodeEnabled: (value: boolean) => void;
  setNotificationPreferences: (preferences: Partial<UserSettings>) => void;
  setWorkoutPreferences: (preferences: Partial<UserSettings>) => void;
  setPersonalPreferences: (preferences: Partial<UserSettings>) => void;
  setTriedWorkoutMode: (mode: WorkoutMode) => void;
  setWorkoutModeConfirmSeen: (mode: WorkoutMode) => void;
  setImmersiveWorkoutTooltipSeen: (value: boolean) => void;
  setImmersiveWorkoutTutorialSeen: (value: boolean) => void;
  setSwappedExercisesAnnouncementSeen: (value: boolean) => void;
  setAskedForReviewOnWeekCompletion: (value: boolean) => void;
  setShouldDisplayWorkoutSurveyModal: (value: boolean) => void;
  setShouldDisplayNewFeatureBanner: (value: boolean) => void;
  setShouldDisplayNewFeatureCountdown: (value: boolean) => void;
  setIsHealthAppConnected: (value: boolean) => void;
  setCoachingNotificationPopupSeen: (value: boolean) => void;
  setHasSeenProgramStartedReminderModal: (value: boolean) => void;
  setDailyCheckInNotificationPopupSeen: (value: boolean) => void;
  setPinCodeSuggestionAppeared: (value: boolean) => void;
  setCurrentActiveNewFeatureBannerId: (id?: string) => void;
  setProgramStartedModalDisplayedAt: (date: string) => void;
  setFoodJournalNotificationPopupLastSeenDate: (date: Date) => void;
  resetUnits: () => void;
  /** The member allowed notifications: turns on those that need no further permission. */
  enableAllNotifications: () => void;
}

type UserSettingsState = UserSettings & UserSettingsActions;

const defaults: UserSettings = {
  autoLaunchSetTimer: true,
  locale: null,
  notificationPermissionRequested: null,
  cleverTapUserId: null,
  pinCodeEnabled: null,
  isPinCodeSuggestionAppeared: false,
  preventSleepMode: true,
  shouldAskForGuidedMode: true,
  supportNotifications: false,
  generalNotifications: false,
  trainingNotifications: false,
  coachingFeedbackNotifications: false,
  unitSystem: 'metric',
  measurementUnits: 'metric',
  withWorkoutWarmup: true,
  workoutMode: WorkoutMode.IMMERSIVE,
  workoutSounds: true,
  workoutMusic: true,
  profilePictureUsageAllowed: null,
  haptics: true,
  triedWorkoutModes: { immersive: true, guided: false, advanced: false },
  workoutModesConfirmSeen: { guided: false, advanced: false },
  immersiveWorkoutTooltipSeen: false,
  measurementTrackingNotifications: false,
  immersiveWorkoutTutorialSeen: false,
  swappedExercisesAnnouncementSeen: true,
  shouldDisplayRotationOverlay: true,
  askedForReviewOnWeekCompletion: false,
  shouldDisplayWorkoutSurveyModal: true,
  shouldDisplayNewFeatureBanner: false,
  shouldDisplayNewFeatureCountdown: false,
  isHealthAppConnected: false,
  coachingNotificationPopupSeen: false,
  foodJournalNotificationPopupLastSeenDate: null,
  dailyCheckInNotificationPopupSeen: false,
};

function migrate(
  saved: Partial<UserSettings> & { workoutGuidedMode?: boolean },
  version: number,
): Partial<UserSettings> {
  let state = saved;
  if (version < 2) {
    state = {
      ...state,
      swappedExercisesAnnouncementSeen: false,
      triedWorkoutModes: { immersive: false, guided: true, advanced: true },
      workoutMode: state.workoutGuidedMode === true ? WorkoutMode.GUIDED : WorkoutMode.ADVANCED,
    };
  }
  if (version < 3) state = { ...state, shouldDisplayNewFeatureBanner: true };
  if (version < 4) state = { ...state, measurementUnits: state.unitSystem };
  return state;
}

export const useSettingsStore = create<UserSettingsState>()(
  persist(
    (set) => ({
      ...defaults,

      setLocale: (locale) => set({ locale }),
      setPinCodeEnabled: (pinCodeEnabled) => set({ pinCodeEnabled }),
      setNotificationPreferences: (preferences) => set(preferences),
      setWorkoutPreferences: (preferences) => set(preferences),
      setPersonalPreferences: (preferences) => set(preferences),
      setTriedWorkoutMode: (mode) =>
        set(({ triedWorkoutModes }) => ({ triedWorkoutModes: { ...triedWorkoutModes, [mode]: true } })),
      setWorkoutModeConfirmSeen: (mode) =>
        set(({ workoutModesConfirmSeen }) => ({
          workoutModesConfirmSeen: { ...workoutModesConfirmSeen, [mode]: true },
        })),
      setImmersiveWorkoutTooltipSeen: (value) => set({ immersiveWorkoutTooltipSeen: value }),
      setImmersiveWorkoutTutorialSeen: (value) => set({ immersiveWorkoutTutorialSeen: value }),
      setSwappedExercisesAnnouncementSeen: (value) => set({ swappedExercisesAnnouncementSeen: value }),
      setAskedForReviewOnWeekCompletion: (value) => set({ askedForReviewOnWeekCompletion: value }),
      setShouldDisplayWorkoutSurveyModal: (value) => set({ shouldDisplayWorkoutSurveyModal: value }),
      setShouldDisplayNewFeatureBanner: (value) => set({ shouldDisplayNewFeatureBanner: value }),
      setShouldDisplayNewFeatureCountdown: (value) => set({ shouldDisplayNewFeatureCountdown: value }),
      setIsHealthAppConnected: (value) => set({ isHealthAppConnected: value }),
      setCoachingNotificationPopupSeen: (value) => set({ coachingNotificationPopupSeen: value }),
      setHasSeenProgramStartedReminderModal: (value) => set({ hasSeenProgramStartedReminderModal: value }),
      setDailyCheckInNotificationPopupSeen: (value) => set({ dailyCheckInNotificationPopupSeen: value }),
      setPinCodeSuggestionAppeared: (value) => set({ isPinCodeSuggestionAppeared: value }),
      setCurrentActiveNewFeatureBannerId: (id) => set({ currentActiveNewFeatureBannerId: id }),
      setProgramStartedModalDisplayedAt: (date) => set({ programStartedModalDisplayedAt: date }),
      setFoodJournalNotificationPopupLastSeenDate: (date) =>
        set({ foodJournalNotificationPopupLastSeenDate: date.toISOString() }),
      resetUnits: () => set({ unitSystem: 'metric', measurementUnits: 'metric' }),
      enableAllNotifications: () =>
        set(({ trainingNotifications, generalNotifications }) => ({
          supportNotifications: true,
          // Scheduled notifications need exact alarms, which newer Androids ask about separately.
          trainingNotifications: trainingNotifications || !isAndroidAlarmPermissionSupported,
          generalNotifications: generalNotifications || !isAndroidAlarmPermissionSupported,
        })),
    }),
    savedAs<UserSettingsState>({ name: 'userSettingsStorage', version: 5, fields: settingsFields, migrate }),
  ),
);

/** The rest is how this phone is set up, or what its owner has been shown. */
const personal = [
  'cleverTapUserId',
  'pinCodeEnabled',
  'profilePictureUsageAllowed',
  'coachingFeedbackNotifications',
  'isHealthAppConnected',
] as const satisfies (keyof UserSettings)[];

onSessionEnd(() => useSettingsStore.setState(Object.fromEntries(personal.map((name) => [name, defaults[name]]))));
