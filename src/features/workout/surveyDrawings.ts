export { ExertionFace } from './survey/ExertionFace';
export { EXERTION_LEVELS } from './survey/exertionRatings';
export { Star } from './survey/panels/Star';
