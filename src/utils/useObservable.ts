import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';

/** Follows the stream of the first draw for as long as the screen lives. */
export function useObservableEffect<T>(stream: Observable<T>, callback: (value: T) => void): void {
  const [first] = useState({ stream, callback });
  useEffect(() => {
    const subscription = first.stream.subscribe(first.callback);
    return () => subscription.unsubscribe();
  }, [first]);
}

/** The latest value of the stream; nothing before the first. */
export function useObservableValue<T>(stream: Observable<T>): T | undefined {
  const [value, setValue] = useState<T>();
  useObservableEffect(stream, (next) => setValue(() => next));
  return value;
}
