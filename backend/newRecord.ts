import { randomUUID } from 'node:crypto';

import type { OwnRecord } from './records';

/** Adds something of a member's: its id, its owner and its time come by themselves. */
export function addRecord<T extends OwnRecord>(
  list: T[],
  accountId: string,
  content: Omit<T, keyof OwnRecord> & { createdAt?: string },
): T {
  const record = { id: randomUUID(), accountId, createdAt: new Date().toISOString(), ...content } as T;
  list.push(record);
  return record;
}
