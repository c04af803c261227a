import { useEffect, useState } from 'react';

/** The first screen's entrance, with room for a slow phone. */
const ENTRANCE_MS = 1500;

/** True until the first screen stands: what nobody waits for begins after it. */
export function useIsStarting(isSplashScreenVisible: boolean): boolean {
  const [isStarting, setIsStarting] = useState(true);
  useEffect(() => {
    if (isSplashScreenVisible) return undefined;
    const timer = setTimeout(() => setIsStarting(false), ENTRANCE_MS);
    return () => clearTimeout(timer);
  }, [isSplashScreenVisible]);
  return isStarting;
}
