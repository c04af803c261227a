import { useEffect, useState } from 'react';

import { logEvent } from '../../utils/analytics';
import { type VideoStatus, videoStatus$ } from './videoStreams';

export interface VideoLog {
  /** The event to send at each milestone. */
  eventName: string;
  /** The video's file name. */
  videoTitle: string;
}

/** In percent: about a quarter, half, three quarters and the end. */
const MILESTONES = [
  [23, 27],
  [48, 52],
  [73, 77],
  [95, Infinity],
];

/** Answers the progress in percent when a milestone is reached for the first time. */
export function createMilestones() {
  const open = new Set(MILESTONES);
  return (status: VideoStatus | null): number | undefined => {
    if (!status?.positionMillis || !status.durationMillis) return undefined;
    const percentage = (status.positionMillis / status.durationMillis) * 100;
    const reached = [...open].find(([from, to]) => percentage >= from && percentage <= to);
    if (!reached) return undefined;
    open.delete(reached);
    return percentage;
  };
}

/** Tells the analytics how far a video was watched. */
export function VideoLogger({ videoLog }: { videoLog: VideoLog }) {
  const [{ eventName, videoTitle }] = useState(videoLog);
  useEffect(() => {
    const reach = createMilestones();
    const subscription = videoStatus$.subscribe((status) => {
      const percentage = reach(status);
      if (percentage) void logEvent(eventName, { progress: `${percentage}%`, videoName: videoTitle });
    });
    return () => subscription.unsubscribe();
  }, [eventName, videoTitle]);
  return null;
}
