import type { NavigationProp, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';

/** Replaces the whole navigation and resolves once that has happened, so that what opens next stays open. */
export function resetNavigationWithPromise(
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'reset'>,
  state: NavigationState | PartialState<NavigationState>,
): Promise<void> {
  return new Promise((resolve) => {
    const stop = navigation.addListener('state', () => {
      stop();
      resolve();
    });
    navigation.reset(state);
  });
}
