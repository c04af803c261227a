/** For work that must not overtake its like: each piece begins when the one before has ended, however it ended. */
export function createTurns() {
  let lastTurn: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const turn = lastTurn.then(work, work);
    lastTurn = turn;
    return turn;
  };
}
