import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';

export interface StoreReviewAdapter {
  /** Asks for a review within the app; answers false where the store offers none. */
  ask(): Promise<boolean>;
}

export const storeReview: StoreReviewAdapter = {
  async ask() {
    if (!(await isAvailableAsync()) || !(await hasAction())) return false;
    await requestReview();
    return true;
  },
};
