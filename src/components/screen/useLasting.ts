import { useEffect, useState } from 'react';

/** True while something is open and as long as it takes to leave: a press meanwhile is not meant for what it covers. */
export function useLasting(isOpen: boolean, leavesIn: number): boolean {
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  useEffect(() => {
    if (isOpen) return undefined;
    const end = setTimeout(() => setIsThere(false), leavesIn);
    return () => clearTimeout(end);
  }, [isOpen, leavesIn]);
  return isOpen || isThere;
}
