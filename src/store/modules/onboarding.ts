import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { ProgramEquipment, ProgramLevel, ProgramWorkoutDuration } from '@/definitions/graphql/generated';
import { type Fields, flag, oneOf, orNull, partOf, record, text, withDefaults } from '@/platform/schema';
import { savedAs } from '../persistence';
import { onSessionEnd } from '../personalData';

/** What the home screen asks of a new member. */
export const FirstSteps = {
  createYourAccount: 'createYourAccount',
  completeFirstWorkout: 'completeFirstWorkout',
  joinFacebook: 'joinFacebook',
} as const;
export type FirstSteps = keyof typeof FirstSteps;

export type FirstStepState = 'locked' | 'unlocked' | 'completed';

/** The questionnaire's answers. */
export interface OnboardingMatchingAnswers {
  programGoal?: string;
  programLevel?: ProgramLevel;
  programWorkoutDuration?: ProgramWorkoutDuration;
  programEquipment?: ProgramEquipment;
  /** A signed-in member left the questionnaire. */
  skipped?: boolean;
}

interface OnboardingState {
  welcomeVideoPopupSeen: boolean | null;
  firstStepsTourGuideSeen: boolean | null;
  weekSliderTourGuideSeen: boolean | null;
  firstStepsCompletionPopupSeen: boolean | null;
  firstStepsState: Record<FirstSteps, FirstStepState>;
  onboardingMatchingAnswers: OnboardingMatchingAnswers | null;
  /** While true, a signed-in member sees nothing but the questionnaire. */
  shouldDisplayOnboardingWhenLoggedIn: boolean;

  completeStep: (step: FirstSteps) => void;
  uncompleteStep: (step: FirstSteps) => void;
  setOnboardingMatchingAnswers: (answers: OnboardingMatchingAnswers | null) => void;
  updateOnboardingMatchingAnswers: (answers: OnboardingMatchingAnswers) => void;
  setShouldDisplayOnboardingWhenLoggedIn: (value: boolean) => void;
}

const defaultFirstSteps: OnboardingState['firstStepsState'] = {
  createYourAccount: 'completed',
  completeFirstWorkout: 'unlocked',
  joinFacebook: 'locked',
};

const answerFields: Fields<OnboardingMatchingAnswers> = {
  programGoal: text,
  programLevel: oneOf(...Object.values(ProgramLevel)),
  programWorkoutDuration: oneOf(...Object.values(ProgramWorkoutDuration)),
  programEquipment: oneOf(...Object.values(ProgramEquipment)),
  skipped: flag,
};
/** Null when there is no record of answers. */
export const matchingAnswers = orNull(record.chain(partOf(answerFields)));
const stepState = oneOf<FirstStepState>('locked', 'unlocked', 'completed');

export const useOnboardingStore = create<OnboardingState>()(
  persist(
    (set) => ({
      welcomeVideoPopupSeen: null,
      firstStepsTourGuideSeen: null,
      weekSliderTourGuideSeen: null,
      firstStepsCompletionPopupSeen: null,
      firstStepsState: defaultFirstSteps,
      onboardingMatchingAnswers: null,
      shouldDisplayOnboardingWhenLoggedIn: false,

      completeStep: (step) =>
        set(({ firstStepsState }) => {
          const unlocksCommunity = step === 'completeFirstWorkout' && firstStepsState.joinFacebook === 'locked';
          return {
            firstStepsState: {
              ...firstStepsState,
              ...(unlocksCommunity && { joinFacebook: 'unlocked' }),
              [step]: 'completed',
            },
          };
        }),
      uncompleteStep: (step) =>
        set(({ firstStepsState }) => ({ firstStepsState: { ...firstStepsState, [step]: 'unlocked' } })),
      setOnboardingMatchingAnswers: (answers) => set({ onboardingMatchingAnswers: answers }),
      updateOnboardingMatchingAnswers: (answers) =>
        set(({ onboardingMatchingAnswers }) => ({
          onboardingMatchingAnswers: { ...onboardingMatchingAnswers, ...answers },
        })),
      setShouldDisplayOnboardingWhenLoggedIn: (value) => set({ shouldDisplayOnboardingWhenLoggedIn: value }),
    }),
    savedAs<OnboardingState>({
      name: 'onboardingStorage',
      version: 1,
      fields: {
        welcomeVideoPopupSeen: orNull(flag),
        firstStepsTourGuideSeen: orNull(flag),
        weekSliderTourGuideSeen: orNull(flag),
        firstStepsCompletionPopupSeen: orNull(flag),
        firstStepsState: withDefaults(defaultFirstSteps, {
          createYourAccount: stepState,
          completeFirstWorkout: stepState,
          joinFacebook: stepState,
        }),
        onboardingMatchingAnswers: matchingAnswers,
        shouldDisplayOnboardingWhenLoggedIn: flag,
      },
    }),
  ),
);

onSessionEnd(() =>
  useOnboardingStore.setState({ onboardingMatchingAnswers: null, shouldDisplayOnboardingWhenLoggedIn: false }),
);

/** The answers describe someone who has never trained. */
export function isSuperBeginner(): boolean {
  const answers = useOnboardingStore.getState().onboardingMatchingAnswers;
  return (
    answers?.programLevel === ProgramLevel.Beginner &&
    answers.programEquipment === ProgramEquipment.None &&
    answers.programWorkoutDuration === ProgramWorkoutDuration.Short
  );
}
