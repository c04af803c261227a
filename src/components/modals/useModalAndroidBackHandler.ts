import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { backButton } from '@/platform/backButton';

export interface BackHandlerParams<Dependencies extends readonly unknown[] = readonly unknown[]> {
  /** What a back press does; without it the press is swallowed. */
  handler?: () => void;
  /** The listener is renewed when one of these changes; without them it keeps its first `handler`. */
  dependencies?: Dependencies;
  /** True lets the press go on to the overlay beneath, and at last to the navigation. */
  shouldBubbleUp?: (dependencies: Dependencies) => boolean;
}

/**
 * What the phone's back button does while an overlay shows. The newest overlay is asked first; one whose screen has
 * another one over it, from a link or a notification, isn't asked.
 */
export function useModalAndroidBackHandler<const Dependencies extends readonly unknown[]>({
  handler,
  dependencies = [] as unknown as Dependencies,
  shouldBubbleUp,
}: BackHandlerParams<Dependencies>) {
  // Alerts and the support chat lie above all screens.
  const navigation = use(NavigationContext);
  useEffect(
    () =>
      backButton.onPress(() => {
        if (navigation?.isFocused() === false || shouldBubbleUp?.(dependencies)) return false;
        handler?.();
        return true;
      }),
    // The caller says when the listener is renewed.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    dependencies,
  );
}
