/** For the music of other features. */
export { COACHING_WELCOME_PAGE_BACKGROUND_MUSIC } from './sound/sounds';
export { useSound } from './sound/useSound';
