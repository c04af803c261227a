import { useNavigation } from '@react-navigation/native';

import { useDialog } from '@/components/dialogs/useDialog';
import { navigateToAddMeasurementEntryFromProfile } from '@/features/measurementTracker/addMeasurementEntry';
import { I18n } from '@/localisation/I18n';
import { useProtectedRoute } from '@/navigation/protectedRoute';
import { useMeasurementTrackerGraph } from '../MeasurementTrackerGraphProvider';

export function useProfileMeasurementTrackerFooter() {
  const navigation = useNavigation();
  const { navigateToProtectedRoute } = useProtectedRoute();
  const { openToast } = useDialog();
  const { hasAnyEntry } = useMeasurementTrackerGraph();

  const handleAddButtonPress = async () => {
    try {
      await navigateToAddMeasurementEntryFromProfile({ navigateToProtectedRoute, navigation, hasEntries: hasAnyEntry });
    } catch {
      openToast({ toastProps: { type: 'error', message: I18n.t('app.fetchError') }, toastDuration: 5000 });
    }
  };

  return {
    hasAnyEntry,
    handleAddButtonPress,
    handleSeeAllEntriesButtonPress: () =>
      navigateToProtectedRoute({ protectedRouteName: 'MeasurementTrackerEntries', params: { headerMode: 'back' } }),
    handlePressLearnMore: () => navigation.navigate('TrackingOnboarding'),
  };
}
