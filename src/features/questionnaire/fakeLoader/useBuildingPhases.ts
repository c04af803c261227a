import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** When her programme counts as built, from the opening of the screen. */
export const BUILT_AFTER_MS = 7000;
const LOOK_AROUND_MS = 3000;

interface Options {
  /** What the choice of the programme depends on, as a text. */
  inputs: string;
  onBuilt: () => void;
  onEnd: () => void;
}

/** After the building she has a moment to read. News in that moment begin it anew; later they end the wait at once. */
export function useBuildingPhases({ inputs, onBuilt, onEnd }: Options): { isBuilt: boolean } {
  const [isBuilt, setIsBuilt] = useState(false);
  const hasLookedAround = useRef(false);
  const celebrate = useEffectEvent(onBuilt);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const timer = setTimeout(() => setIsBuilt(true), BUILT_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isBuilt) return undefined;
    celebrate();
    const finish = () => {
      hasLookedAround.current = true;
      end();
    };
    const timer = setTimeout(finish, hasLookedAround.current ? 0 : LOOK_AROUND_MS);
    return () => clearTimeout(timer);
  }, [isBuilt, inputs]);

  return { isBuilt };
}
