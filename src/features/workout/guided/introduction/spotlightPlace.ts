import { HEIGHT } from '../../player/workoutHeaderConstants';

export const ovalFinalSize = 70;

/** The centre of the header's menu button, from the right and from the top. */
export const finalRight = ovalFinalSize / 2 - 5;
export const finalY = HEIGHT - ovalFinalSize / 2;
