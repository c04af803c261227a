import { useEffect, useState } from 'react';

import { type CastSession, casting } from '@/platform/casting';

/** The television that is connected, null for none; nothing until the phone has told. */
export function useCastSession(): CastSession | null | undefined {
  const [session, setSession] = useState<CastSession | null>();
  useEffect(() => casting.onSession(setSession), []);
  return session;
}
