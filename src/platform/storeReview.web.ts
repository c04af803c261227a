import type { StoreReviewAdapter } from './storeReview';

let asked = 0;
/** How often the store's own question would have come up. */
export const countReviewRequests = () => asked;

export const storeReview: StoreReviewAdapter = {
  async ask() {
    asked += 1;
    return true;
  },
};
