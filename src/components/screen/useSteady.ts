import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { appState } from '@/platform/appState';

/** Sooner nobody aims at anything on a page that has just come. */
const SETTLES_AFTER_MS = 500;

interface Options {
  /** Tells one value from another. */
  id?: unknown;
  /** What lies below has come. */
  isPageThere?: boolean;
  /** 0 for what is so tall that it mustn't even move a page that is just coming in. */
  settlesAfter?: number;
}

/**
 * For what stands above other things and would move them under her finger: once they can be pressed, it stays as it is
 * until she comes back to the screen or to the app.
 */
export function useSteady<Value>(
  value: Value,
  { id = value, isPageThere = true, settlesAfter = SETTLES_AFTER_MS }: Options = {},
): Value {
  const isInView = useIsFocused() && isPageThere;
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInView) return undefined;
    const settle = () => setTimeout(() => setIsSettled(true), settlesAfter);
    let timer = settle();
    const stop = appState.onChange((state) => {
      clearTimeout(timer);
      setIsSettled(false);
      if (state === 'active') timer = settle();
    });
    return () => {
      stop();
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isInView, settlesAfter]);

  const [steady, setSteady] = useState({ value, id });
  if (steady.id === id) return value;
  if (!isSettled) setSteady({ value, id });
  return isSettled ? steady.value : value;
}
