import { useEffect, useEffectEvent } from 'react';

import { onHeadphonesGone } from '@/platform/headphones';

/** For what shows whether something sounds: films pause by themselves. */
export function useHeadphonesGone(react: () => void): void {
  const tell = useEffectEvent(react);
  useEffect(() => onHeadphonesGone(() => tell()), []);
}
