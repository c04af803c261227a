import type { CoachingNotesFieldsFragment } from '@/definitions/graphql/generated';

export type CoachingNote = CoachingNotesFieldsFragment;

/** An exercise that she films for her coach, what she has sent, and the coach's answer. */
export type ExerciseFormTaskRecord = CoachingNote['exerciseFormTasks'][number];

export type ExerciseFormTaskState = 'complete' | 'to-do' | 'overdue';

type CoachFeedback = NonNullable<ExerciseFormTaskRecord['submission']>['coachFeedback'];

interface Progress {
  hasSubmission: boolean;
  isPastWeek: boolean;
}

export function getExerciseFormTaskState({ hasSubmission, isPastWeek }: Progress): ExerciseFormTaskState {
  if (hasSubmission) return 'complete';
  return isPastWeek ? 'overdue' : 'to-do';
}

interface Answered {
  state: ExerciseFormTaskState;
  coachFeedback?: Pick<NonNullable<CoachFeedback>, 'note' | 'videos'> | null;
}

/** There is something to do, or an answer to read. */
export function getShouldDisplayExerciseFormTaskButton({ state, coachFeedback }: Answered): boolean {
  if (state !== 'complete') return state === 'to-do';
  return Boolean(coachFeedback?.note) || Boolean(coachFeedback?.videos.length);
}

interface Sent {
  submission: { coachFeedback: { notification: { id: string } | null } | null } | null;
}

/** Her coach has answered, and she hasn't read it. */
export const hasUnreadFeedback = ({ submission }: Sent): boolean => Boolean(submission?.coachFeedback?.notification?.id);
