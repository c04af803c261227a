import { useEffect, useEffectEvent } from 'react';

import { takeLeftPictures } from '@/store/modules/waitingPictures';
import { captureException } from '@/utils/analytics';
import { useSendPictures } from './useSendPictures';

/** Sends the pictures that the app was closed with. It draws nothing. */
export function LeftPictures() {
  const sendPictures = useSendPictures();
  const sendLeftPictures = useEffectEvent(async () => {
    for (const [kind, pictures] of await takeLeftPictures()) void sendPictures(kind, pictures);
  });
  useEffect(() => {
    sendLeftPictures().catch((error: unknown) => captureException(error, 'send-left-pictures'));
  }, []);
  return null;
}
