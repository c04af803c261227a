import type { StoreReviewAdapter } from './storeReview';

let asked = 0;
/** How often `ask` was called. */
export const countReviewRequests = () => asked;

export const storeReview: StoreReviewAdapter = {
  async ask() {
    asked += 1;
    return true;
  },
};
