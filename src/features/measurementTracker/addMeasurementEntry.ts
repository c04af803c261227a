import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { requestGraphQL } from '../../api/graphql';
import { GetMeasurementHistoriesCountDocument } from '../../definitions/graphql/generated';
import type { NavigateToProtectedRoute } from '../../navigation/protectedRoute';

async function fetchHasEntries(): Promise<boolean> {
  const { measurementHistories } = await requestGraphQL(GetMeasurementHistoriesCountDocument, { filters: {} });
  return measurementHistories.total > 0;
}

/** Only entries that exist are worth the PIN. */
export async function navigateToAddMeasurementEntryFromProfile(
  navigateToProtectedRoute: NavigateToProtectedRoute,
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>,
  hasEntries?: boolean,
): Promise<void> {
  const name = 'MeasurementTrackerEdit';
  const params = { isOpenFromProfile: true };
  if (hasEntries ?? (await fetchHasEntries())) {
    navigateToProtectedRoute({
      protectedRouteName: name,
      params: { protectedRouteNavigationParams: params, headerMode: 'back' },
    });
  } else navigation.dispatch(CommonActions.navigate(name, params));
}
