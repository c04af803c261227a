import { UpdateUserUploadStatusDocument, type UpdateUserUploadStatusInputDto } from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';

/** Tells the backend what became of a file that the phone was to send. */
export const updateUserUploadStatus = (input: UpdateUserUploadStatusInputDto) =>
  requestGraphQL(UpdateUserUploadStatusDocument, { input });
