import { useDeferredValue, type ReactNode } from 'react';

interface Props {
  /** Keeps the place until then. */
  instead?: ReactNode;
  children: ReactNode;
}

/** What isn't seen at first is drawn in a second step, so that the rest of the page comes sooner. */
export function Later({ instead = null, children }: Props) {
  return useDeferredValue(true, false) ? children : instead;
}
