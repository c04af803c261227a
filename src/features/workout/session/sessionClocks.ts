import { BehaviorSubject, interval, map } from 'rxjs';

import { now } from '@/utils/clock';

/** Every subscriber has a second of its own. */
export const interval$ = interval(1000);
export const datedInterval$ = interval$.pipe(map(now));

/** The session publishes its set and rest clocks here whenever they move, in milliseconds. */
export const workoutCurrentSetTimer$ = new BehaviorSubject(0);
export const workoutRestTimer$ = new BehaviorSubject(0);
