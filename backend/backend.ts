import type { Database } from './database';
import type { MediaLibrary } from './mediaLibrary';

/** A mail that would have been sent. */
type Mail = { to: string; subject: string; text: string; token: string; link: string; sentAt: string };

export type ReceivedRequest = {
  at: string;
  method: string;
  path: string;
  /** The GraphQL operation's name, or the upload's endpoint. */
  operation: string | null;
  variables: unknown;
  headers: unknown;
};

/** A call of an outside service: analytics, error reports, engagement, support chat, attribution. */
type ServiceCall = { at: string; service: string; path: string; body: unknown };

/** What a scenario asked to go wrong with the next calls of an operation. */
export type Fault = {
  operation: string;
  /** Calls that are still to be hit. */
  times: number;
  /** Calls that go through unharmed before. */
  after: number;
  delayMs?: number;
  /** With `httpStatus` the request itself fails, else the operation, with `status` where the app reads it. */
  failure?: { httpStatus?: number; status?: number; message?: string };
  /** The connection breaks before the work is done, or after it, so that only the answer is lost. */
  drop?: 'request' | 'answer';
};

/** One running backend. What is not in the database is forgotten when it stops. */
export type Backend = {
  database: Database;
  media: MediaLibrary;
  outbox: Mail[];
  requests: ReceivedRequest[];
  serviceCalls: ServiceCall[];
  faults: Fault[];
};

/** Keeps a list of received things from growing for ever. */
export function remember<T>(list: T[], item: T) {
  list.push(item);
  if (list.length > 2000) list.splice(0, 1000);
}

/** The faults that hit this call, together. */
export function takeFaults(backend: Backend, operation: string): Omit<Fault, 'operation' | 'times' | 'after'> {
  const armed = backend.faults.filter((fault) => fault.operation === operation);
  const hits = armed.filter(({ after }) => after === 0);
  for (const fault of armed) if (fault.after > 0) fault.after -= 1;
  for (const fault of hits) fault.times -= 1;
  backend.faults = backend.faults.filter((fault) => fault.times > 0);
  return Object.assign({}, ...hits);
}
