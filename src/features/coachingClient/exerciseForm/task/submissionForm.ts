import type { CreateExerciseFormSubmissionInputDto } from '@/definitions/graphql/generated';

/** What she sends to her coach, exactly as the backend takes it. */
export type ExerciseFormSubmissionFormValues = Required<CreateExerciseFormSubmissionInputDto>;

export const emptySubmission = (exerciseFormTaskId: string): ExerciseFormSubmissionFormValues => ({
  exerciseFormTaskId,
  notes: '',
  userUploadIds: [],
});
