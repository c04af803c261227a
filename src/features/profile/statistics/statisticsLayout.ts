import { growing } from '@/components/theme/textGrowth';

/** Of the card with her programme. */
export const PROGRESSION_BLOCK_HEIGHT = 100;
/** Of a section's title with the space below it. */
export const TITLE_CONTAINER_HEIGHT = 20 + growing(23);
/** Of the weekly graph with its weekdays. */
export const GRAPH_HEIGHT = 200;
