import { takeFaults, type Backend } from '../backend';

/**
 * Returns what a scenario has planned to go wrong with this request, to test how the app copes with it. If the request is to
 * be delayed, waits first.
 */
export async function takePlannedFaults(backend: Backend, operation: string) {
  const { delayMs, drop, failure } = takeFaults(backend, operation);
  if (delayMs) await new Promise((resolve) => setTimeout(resolve, delayMs));
  return {
    /** The connection breaks before the work is done. */
    losesRequest: drop === 'request',
    /** The work is done, but the connection breaks before the response is sent. */
    losesResponse: drop === 'answer',
    /** The work isn't done, and the response is an error. */
    failure: failure && {
      /** If false, a GraphQL request succeeds with HTTP status 200, and its body contains the error. */
      isHttpError: Boolean(failure.httpStatus),
      status: failure.httpStatus || (failure.status ?? 500),
      message: failure.message ?? 'This call was made to fail.',
    },
  };
}
