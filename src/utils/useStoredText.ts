import { useEffect, useState } from 'react';

import { keyValueStorage } from '@/platform/keyValueStorage';

/**
 * A text that this phone remembers, and how to change it: undefined until it has been read, null when there is none.
 * `useStoredText('hint-seen')` with "true" shows a hint once.
 */
export function useStoredText(key?: string) {
  const [stored, setStored] = useState<{ key: string; text: string | null }>();
  useEffect(() => {
    if (!key) return;
    let isCurrent = true;
    keyValueStorage.getItem(key).then(
      (text) => isCurrent && setStored({ key, text }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);

  const save = async (text: string) => {
    if (!key) return;
    setStored({ key, text });
    await keyValueStorage.setItem(key, text);
  };
  return [stored?.key === key ? stored?.text : undefined, save] as const;
}
