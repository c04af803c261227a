/** For other lists of entries: what a swipe to the left uncovers, and how a row folds up. */
export { DELETE_BUTTON_WIDTH } from './entries/listMeasures';
export { useListItemAnimation } from './entries/useListItemAnimation';
