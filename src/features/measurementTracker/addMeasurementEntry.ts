import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import type { NavigateToProtectedRoute } from '@/navigation/protectedRoute';
import { checkIfAnyMeasurementEntryAlreadyExist } from './measurementEntries';

interface Opening {
  navigateToProtectedRoute: NavigateToProtectedRoute;
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>;
  /** Asked of the backend when the caller doesn't know. */
  hasEntries?: boolean;
}

/** Only entries that exist are worth the PIN. Rejects and opens nothing when nobody knows whether there are any. */
export async function navigateToAddMeasurementEntryFromProfile({
  navigateToProtectedRoute,
  navigation,
  hasEntries,
}: Opening): Promise<void> {
  const name = 'MeasurementTrackerEdit';
  const params = { isOpenFromProfile: true };
  if (hasEntries ?? (await checkIfAnyMeasurementEntryAlreadyExist())) {
    navigateToProtectedRoute({
      protectedRouteName: name,
      params: { protectedRouteNavigationParams: params, headerMode: 'back' },
    });
  } else navigation.dispatch(CommonActions.navigate(name, params));
}
