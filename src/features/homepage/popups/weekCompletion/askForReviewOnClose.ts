import { storeReview } from '@/platform/storeReview';
import { useSettingsStore } from '@/store/modules/userSettings';

/** The effect of a popup: when she first closes one, the store asks how she likes the app. */
export function askForReviewOnClose() {
  const { askedForReviewOnWeekCompletion: hasBeenAsked, setAskedForReviewOnWeekCompletion } = useSettingsStore.getState();
  return () => {
    if (hasBeenAsked) return;
    storeReview.ask().then(
      (isAvailable) => isAvailable && setAskedForReviewOnWeekCompletion(true),
      () => undefined,
    );
  };
}
