import { isAxiosError } from 'axios';

import { number, read, whole } from '@/platform/schema';
import { GraphQLErrorResponse } from './GraphQLErrorResponse';

const refusal = whole({ statusCode: number });

/** The backend itself says that it doesn't have it. A gateway's page for 404 says nothing of the kind. */
export function isGone(error: unknown): boolean {
  if (error instanceof GraphQLErrorResponse) return error.matchesHTTPStatus(404);
  return isAxiosError(error) && read(refusal, error.response?.data)?.statusCode === 404;
}

/** What is gone already counts as deleted: the answer to an earlier try may have been lost. */
export async function untilGone(deletion: Promise<unknown>): Promise<void> {
  try {
    await deletion;
  } catch (error) {
    if (!isGone(error)) throw error;
  }
}
