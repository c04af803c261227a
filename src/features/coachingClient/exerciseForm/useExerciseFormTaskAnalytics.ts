import { useProfileStore } from '../../../store/modules/userProfile';
import { logEvent } from '../../../utils/analytics';
import { now } from '../../../utils/clock';

export interface ExerciseFormUploadAnalytics {
  /** Spent on making films smaller and sending them, also those that failed or were removed. */
  totalUploadDurationMs: number;
  numberOfVideos: number;
  /** Of the films as she picked them. */
  totalUploadSizeBytes: number;
}

export function useExerciseFormTaskAnalytics() {
  const clientType = useProfileStore((state) => state.clientType);
  const coachEmail = useProfileStore((state) => state.coachEmail);
  const log = (name: string, properties: object) => void logEvent(name, { clientType, coachEmail, ...properties });
  const getTime = () => new Date(now()).toISOString();

  return {
    logExerciseFormTaskSubmissionEvent: (uploads: ExerciseFormUploadAnalytics) =>
      log('exercise-form-task-submission', { ...uploads, submittedAt: getTime() }),
    logExerciseFormTaskFeedbackReadEvent: () => log('exercise-form-task-feedback-read', { readAt: getTime() }),
  };
}
