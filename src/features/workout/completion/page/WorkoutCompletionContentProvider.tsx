import { createContext, use, useState, type ReactNode } from 'react';

import type { useREAppearanceAnimation } from '@/components/animations/useREAppearanceAnimation';
import type { WorkoutSurveyProps } from '../../survey/useWorkoutSurvey';
import type { CompletedExercise } from '../completionSummary';
import { useWorkoutCompletion } from './useWorkoutCompletion';
import { useWorkoutSurveyCompletion } from './useWorkoutSurveyCompletion';

type SetHistories = CompletedExercise['setHistories'];

interface WorkoutCompletionContent {
  /** Closes the page and asks nothing. */
  onClose: () => void;
  /** Closes it and offers the survey, unless she has rated on the page. */
  onCrossPressed: () => void;
  /** The workout is recorded. Until then, and so without a connection, there is no survey. */
  canRate: boolean;
  workoutSurveyProps: WorkoutSurveyProps;
  /** The survey's entrance. */
  workoutSurveyAnimationStyles?: ReturnType<typeof useREAppearanceAnimation>['styles'];
  /** What she did, as she has corrected it. */
  exercises: CompletedExercise[];
  onExerciseChangeSetValues: (index: number) => (setHistories: SetHistories) => void;
}

const nothing = () => undefined;
const ContentContext = createContext<WorkoutCompletionContent>({
  onClose: nothing,
  onCrossPressed: nothing,
  canRate: false,
  workoutSurveyProps: { setExertionRating: nothing, setWorkoutRating: nothing, onSave: async () => undefined },
  exercises: [],
  onExerciseChangeSetValues: () => nothing,
});

interface Props {
  children: ReactNode;
  /** Taken over once, when the page opens. */
  exercises?: CompletedExercise[];
}

/** What both completion pages do alike: closing, the survey and the corrections. */
export function WorkoutCompletionContentProvider({ children, exercises: completed = [] }: Props) {
  const { isTouched, openWorkoutSurveyModal, ...survey } = useWorkoutSurveyCompletion();
  const { close, closeAndDisplaySurvey } = useWorkoutCompletion(openWorkoutSurveyModal);
  const [exercises, setExercises] = useState(completed);

  const content: WorkoutCompletionContent = {
    ...survey,
    onClose: close,
    onCrossPressed: isTouched ? close : closeAndDisplaySurvey,
    exercises,
    onExerciseChangeSetValues: (changed) => (setHistories) =>
      setExercises((current) => current.map((exercise, index) => (index === changed ? { ...exercise, setHistories } : exercise))),
  };
  return <ContentContext value={content}>{children}</ContentContext>;
}

export const useWorkoutCompletionContent = () => use(ContentContext);
