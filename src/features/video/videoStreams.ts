import { BehaviorSubject, combineLatest } from 'rxjs';

import { datedInterval$ } from '@/features/workout/workoutSession';
import { now } from '@/utils/clock';

export interface VideoStatus {
  isPlaying: boolean;
  positionMillis: number;
  /** 0 until it is known. */
  durationMillis: number;
}

/** What one full-screen player plays, once a second; null until it has told. */
export type VideoStatusStream = BehaviorSubject<VideoStatus | null>;

/** When she last touched a control. */
const lastAction$ = new BehaviorSubject(now());
export const recordAction = () => lastAction$.next(now());

/** The time now beside that of the last action, every second and at each action. */
export const ticker$ = combineLatest([datedInterval$, lastAction$]);
