import { now } from '@/utils/clock';
import { logClientEvent } from '../logClientEvent';

export interface ExerciseFormUploadAnalytics {
  /** Spent on making films smaller and sending them, also those that failed or were removed. */
  totalUploadDurationMs: number;
  numberOfVideos: number;
  /** Of the films as she picked them. */
  totalUploadSizeBytes: number;
}

const getTime = () => new Date(now()).toISOString();

export const useExerciseFormTaskAnalytics = () => ({
  logExerciseFormTaskSubmissionEvent: (uploads: ExerciseFormUploadAnalytics) =>
    logClientEvent('exercise-form-task-submission', { ...uploads, submittedAt: getTime() }),
  logExerciseFormTaskFeedbackReadEvent: () => logClientEvent('exercise-form-task-feedback-read', { readAt: getTime() }),
});
