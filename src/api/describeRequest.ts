import { isAxiosError } from 'axios';

import { listOf, record, whole, read } from '../platform/schema';
import { GraphQLErrorResponse } from './GraphQLErrorResponse';

/** The name of a document's operation, wherever its fragments and line breaks stand. */
export function getOperationName(document: string): string | undefined {
  let outermost = document.replace(/"(?:\\.|[^"\\])*"|#.*/g, '');
  while (/\{[^{}]*\}/.test(outermost)) outermost = outermost.replace(/\{[^{}]*\}/g, ' ');
  return /\b(?:query|mutation|subscription)\s+(\w+)/.exec(outermost)?.[1];
}

const refusal = whole({ errors: listOf(record).assert((errors) => errors.length > 0) });

/** The backend itself declined the request. Gateways on the way have pages of their own for 403, 404 or 503. */
export function isFromBackend(error: unknown): boolean {
  if (error instanceof GraphQLErrorResponse) return true;
  return isAxiosError(error) && read(refusal, error.response?.data) !== undefined;
}

/** What a report may say of a failed request: never what was sent, which can hold a password. */
export function describeFailure(error: unknown): { status?: number; code?: string } {
  if (error instanceof GraphQLErrorResponse) {
    const { code, exception, response } = error.data[0]?.extensions ?? {};
    return { status: exception?.status ?? response?.statusCode, code };
  }
  if (isAxiosError(error)) return { status: error.response?.status, code: error.code };
  return { code: error instanceof Error ? error.name : undefined };
}
