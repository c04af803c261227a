import { HEIGHT } from '../../player/workoutHeaderConstants';

export const ovalFinalSize = 70;

/** Distances of the spotlight's centre from the right and the top of the screen. It lies on the header's menu button. */
export const finalRight = ovalFinalSize / 2 - 5;
export const finalY = HEIGHT - ovalFinalSize / 2;
