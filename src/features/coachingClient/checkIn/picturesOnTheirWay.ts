import { onSessionEnd } from '@/store/personalData';

/** By upload: files whose record the backend has and which are being sent. Until they arrive only the phone can show them. */
const files = new Map<string, string>();

export const rememberPicture = (uploadId: string, path: string) => void files.set(uploadId, path);

/** The upload that has been begun for this file. */
export const findUploadOf = (path: string) => [...files].find(([, sent]) => sent === path)?.[0];

interface StoredPicture {
  id: string;
  url?: string | null;
}

/** What can be shown of a stored picture. */
export const getPicturePath = ({ id, url }: StoredPicture) => url || (files.get(id) ?? '');

onSessionEnd(() => files.clear());
