import type { IncomingMessage } from 'node:http';

import type { Backend } from './backend';
import { memberOf } from './graphql/context';
import type { Data } from './records';
import { fingerprint } from './secrets';

/** Work whose answer is to come: an upload can be repeated before the first has been written. */
const underway = new Map<string, Promise<unknown>>();

/** She may have removed meanwhile what the first try made, or replaced it: the same thing sent again is meant anew. */
function isThere({ answers, ...data }: Data, answer: object): boolean {
  const [made] = 'data' in answer && answer.data ? Object.values(answer.data) : [answer];
  return !made?.id || JSON.stringify(data).includes(made.id);
}

/**
 * Does a member's work once, however often its request comes: the app repeats it with the same `Idempotency-Key` when
 * the answer got lost. What was refused did nothing and can be tried again; the same key with other `content` is another
 * request.
 */
export async function answerOnce<Answer extends object>(
  { database }: Backend,
  request: IncomingMessage,
  content: unknown,
  work: () => Answer | Promise<Answer>,
): Promise<Answer> {
  const key = request.headers['idempotency-key'];
  const member = key && memberOf(request, database.data);
  if (!member) return work();
  const id = fingerprint(JSON.stringify([member.id, key, content]));
  while (underway.has(id)) await underway.get(id)?.catch(() => undefined);

  const { answers } = database.data;
  const known = answers[id] as Answer | undefined;
  if (known && isThere(database.data, known)) return known;
  const working = Promise.resolve(work());
  underway.set(id, working);
  try {
    const answer = await working;
    if (!('errors' in answer && answer.errors)) answers[id] = answer;
    return answer;
  } finally {
    underway.delete(id);
  }
}
