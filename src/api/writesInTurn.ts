import { createTurns } from '@/platform/turns';
import { currentSession, type MemberSession } from './memberSession';

/** For what she can choose again before the backend has answered: her last choice holds, and none outlasts her session. */
export function writesInTurn() {
  /** Nobody waits for what another member has left behind. */
  const turns = new WeakMap<MemberSession, ReturnType<typeof createTurns>>();
  return <Result>(write: () => Promise<Result>): Promise<Result> => {
    const session = currentSession();
    const inTurn = turns.get(session) ?? createTurns();
    turns.set(session, inTurn);
    return inTurn(() => {
      session.check();
      return write();
    });
  };
}
