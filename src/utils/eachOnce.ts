/**
 * Work in parts that can fail each by itself. Every call does what has not succeeded yet, and fails with what fails
 * again; who calls meanwhile waits along.
 */
export function eachOnce(parts: (() => Promise<unknown>)[]): () => Promise<void> {
  const missing = new Set(parts);
  let underway: Promise<void> | undefined;

  async function doMissing(): Promise<void> {
    const outcomes = await Promise.allSettled([...missing].map((part) => part().then(() => missing.delete(part))));
    const failure = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failure) throw failure.reason;
  }
  return () =>
    (underway ??= doMissing().finally(() => {
      underway = undefined;
    }));
}
