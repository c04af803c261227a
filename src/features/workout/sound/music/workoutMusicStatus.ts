import { BehaviorSubject } from 'rxjs';

/** How far the playing track is, in milliseconds. */
export const musicPlaybackStatus$ = new BehaviorSubject<{ durationMillis: number; positionMillis: number } | null>(null);

/** The immersive player says when its first countdown is over: the music waits for it. */
export const immersiveModeInitialCountdownDone$ = new BehaviorSubject(false);
