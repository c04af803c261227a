import { createTurns } from '@/utils/turns';
import { currentSession } from './memberSession';

/** For what she can choose again before the backend has answered: her last choice holds, and none outlasts her session. */
export function writesInTurn() {
  const inTurn = createTurns();
  return <Result>(write: () => Promise<Result>): Promise<Result> => {
    const session = currentSession();
    return inTurn(() => {
      session.check();
      return write();
    });
  };
}
