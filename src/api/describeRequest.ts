import { isAxiosError } from 'axios';

import { GraphQLErrorResponse } from './GraphQLErrorResponse';

/** The name of a document's operation, wherever its fragments and line breaks stand. */
export function getOperationName(document: string): string | undefined {
  let outermost = document.replace(/"(?:\\.|[^"\\])*"|#.*/g, '');
  while (/\{[^{}]*\}/.test(outermost)) outermost = outermost.replace(/\{[^{}]*\}/g, ' ');
  return /\b(?:query|mutation|subscription)\s+(\w+)/.exec(outermost)?.[1];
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
