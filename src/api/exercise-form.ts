import {
  CreateExerciseFormSubmissionDocument,
  type CreateExerciseFormSubmissionInputDto,
  CreateExerciseFormSubmissionVideoUserUploadDocument,
  type CreateExerciseFormSubmissionVideoUserUploadMutationVariables,
  UserUploadStatuses,
} from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';
import { currentSession } from './memberSession';
import { uploadFile } from './uploadFile';
import { updateUserUploadStatus } from './userUploads';

export const createExerciseFormSubmission = (input: CreateExerciseFormSubmissionInputDto) =>
  requestGraphQL(CreateExerciseFormSubmissionDocument, { input });

export const createExerciseFormSubmissionVideoUserUpload = (
  variables: CreateExerciseFormSubmissionVideoUserUploadMutationVariables,
) => requestGraphQL(CreateExerciseFormSubmissionVideoUserUploadDocument, variables);

interface Film {
  path: string;
  mime: string;
}

/** Puts a film where the backend says, and answers by which id a submission can name it. */
export async function uploadExerciseFormSubmissionVideo(
  { path, mime }: Film,
  callbacks: { onProgress?: (percentage: number) => void } = {},
): Promise<{ userUploadId: string }> {
  const session = currentSession();
  const { createExerciseFormSubmissionVideoUserUpload: slot } = await createExerciseFormSubmissionVideoUserUpload({
    fileType: mime,
  });
  const { url, userUploadId } = slot;
  await uploadFile({ path, url }, callbacks, { method: 'PUT', headers: { 'Content-Type': mime } });
  session.check();
  // The film is there; she needn't wait for the note about it.
  updateUserUploadStatus({ status: UserUploadStatuses.Processed, userUploadId }).catch(() => undefined);
  return { userUploadId };
}
