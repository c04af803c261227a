import { viewportWidth } from '../../../../components/theme/metrics';
import { HEIGHT } from '../../player/workoutHeaderConstants';

export const ovalFinalSize = 70;

/** The centre of the header's menu button. */
export const finalX = viewportWidth - ovalFinalSize / 2 + 5;
export const finalY = HEIGHT - ovalFinalSize / 2;
