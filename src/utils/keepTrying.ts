import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

/** When she returns to the app, or the connection does, what has failed may go well. Answers how to stop. */
export function onReturn(listener: () => void): () => void {
  const stops = [network.onReconnect(listener), appState.onChange((state) => state === 'active' && listener())];
  return () => stops.forEach((stop) => stop());
}

const LONGEST_PAUSE = 10 * 60_000;

/**
 * Works after the first pause and then ever more rarely, until the work answers that nothing is left; at once when she
 * or the connection returns, and whenever `tryNow` asks for it.
 */
export function keepTrying(work: () => Promise<boolean>, firstPause: number): { tryNow: () => void; stop: () => void } {
  let pause = firstPause;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  const tryLater = () => {
    clearTimeout(timer);
    timer = setTimeout(attempt, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  };
  async function attempt() {
    clearTimeout(timer);
    const isDone = await work();
    if (isStopped) return;
    if (isDone) clearTimeout(timer);
    else tryLater();
  }
  const tryNow = () => {
    pause = firstPause;
    void attempt();
  };

  tryLater();
  const stopListening = onReturn(tryNow);
  return {
    tryNow,
    stop() {
      isStopped = true;
      clearTimeout(timer);
      stopListening();
    },
  };
}
