import { useEffect, useEffectEvent, useRef } from 'react';

import { useUploadManager } from '@/store/modules/uploadManager';

/** What the backend needs to take a picture in. */
const SETTLING_TIME = 1500;

/** Pictures that were on their way have arrived: the list shows them. */
export function useRefetchOnUploadComplete(refetch: () => unknown) {
  const isUploading = useUploadManager(({ processingUploads }) => processingUploads.length > 0);
  const hasUploaded = useRef(false);
  const onComplete = useEffectEvent(refetch);
  useEffect(() => {
    if (isUploading) hasUploaded.current = true;
    if (isUploading || !hasUploaded.current) return;
    const timer = setTimeout(onComplete, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isUploading]);
}
