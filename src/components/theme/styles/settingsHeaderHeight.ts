import { headerHeight } from '../metrics';

/** The header of settings-style screens, with some air below. */
export const HEADER_HEIGHT = headerHeight + 10;
