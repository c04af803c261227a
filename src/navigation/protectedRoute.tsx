import type { ComponentType } from 'react';

import type { HeaderMode } from '@/components/header/HeaderButton';
import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore } from '@/store/modules/userSettings';
import { navigate } from './navigationRef';
import type { RouteName } from './routeParams';

interface ProtectedRouteRequest {
  protectedRouteName: RouteName;
  params?: { protectedRouteNavigationParams?: object; headerMode?: HeaderMode };
}

function mustAskForPinCode(): boolean {
  const { pinCodeEnabled, isPinCodeSuggestionAppeared } = useSettingsStore.getState();
  const maybeWanted = pinCodeEnabled !== false || !isPinCodeSuggestionAppeared;
  return useInterfaceStore.getState().shouldAskForPinCode && maybeWanted;
}

/** Opens a private screen, after the PIN where it hasn't been asked since the app started. */
export function navigateToProtectedRoute({ protectedRouteName, params }: ProtectedRouteRequest): void {
  if (mustAskForPinCode()) {
    const onFinishProcessCallback = () => useInterfaceStore.getState().setShouldAskForPinCode(false);
    navigate('PinCode', { headerMode: 'back', protectedRouteName, onFinishProcessCallback, ...params });
  } else {
    // The route's own type describes what its callers pass; here it can be any of them.
    (navigate as (name: RouteName, params: object) => void)(protectedRouteName, {
      ...params,
      ...params?.protectedRouteNavigationParams,
    });
  }
}

export type NavigateToProtectedRoute = typeof navigateToProtectedRoute;

export const useProtectedRoute = () => ({ navigateToProtectedRoute });

export function withProtectedRoute<Props extends object>(
  Screen: ComponentType<Props & { navigateToProtectedRoute: NavigateToProtectedRoute }>,
) {
  return function ProtectedRouteOpener(props: Props) {
    return <Screen navigateToProtectedRoute={navigateToProtectedRoute} {...props} />;
  };
}
