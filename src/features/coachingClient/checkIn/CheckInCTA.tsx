import { useRef } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOutDown } from 'react-native-reanimated';

import { slideIntoView } from '../../../components/animations/intoView';
import { Button } from '../../../components/buttons/Button';
import { BottomFade } from '../../../components/decoration/BottomFade';
import { usePinnedButton } from '../../../components/dialogs/pinnedButtons';
import { useDialog } from '../../../components/dialogs/useDialog';
import { CheckMark } from '../../../components/icons/CheckMark';
import { useHaptics } from '../../../components/press/useHaptics';
import { CONTAINER_SIZES, isTablet } from '../../../components/theme/metrics';
import { I18n } from '../../../localisation/I18n';
import { useSettingsStore } from '../../../store/modules/userSettings';
import { captureException } from '../../../utils/analytics';
import { getMeasurementNumberValue, isPossibleMeasurement } from '../../measurementTracker/measurementEntries';
import { isMeasurementValid, type CheckInFormValues, type DayRecords } from './checkInForm';
import type { SectionKey } from './formSections';
import { usePromptDailyCheckInNotifications } from './usePromptDailyCheckInNotifications';
import { useSaveCheckInRecords } from './useSaveCheckInRecords';

interface Props extends Pick<DayRecords, 'dailySurvey' | 'measurement'> {
  date: Date;
  navigateToSection: (section: SectionKey) => void;
  /** Of the day. */
  refetch: () => void;
}

/** The save button that floats over the bottom while something is changed. */
export function CheckInCTA(props: Props) {
  const save = useSubmit(props);
  const pinned = usePinnedButton();
  return (
    <Animated.View exiting={FadeOutDown} style={slideIntoView()}>
      <BottomFade />
      <View ref={pinned} collapsable={false} style={styles.place}>
        <Button icon={<CheckMark width={18} height={13} />} onPress={() => void save()}>
          {I18n.t('global.save')}
        </Button>
      </View>
    </Animated.View>
  );
}

function useSubmit({ date, dailySurvey, measurement, navigateToSection, refetch }: Props) {
  const form = useFormContext<CheckInFormValues>();
  const { defaultValues } = useFormState<CheckInFormValues>();
  const { openLoader, closeLoader, openToast } = useDialog();
  const { triggerHaptic } = useHaptics();
  const { promptDailyCheckInNotifications } = usePromptDailyCheckInNotifications();
  const saveRecords = useSaveCheckInRecords(date, { dailySurvey, measurement });
  const isSaving = useRef(false);

  /** Sends her back to her measurement when it can't be saved as it is. */
  const refuseMeasurement = (values: CheckInFormValues): boolean => {
    const isMissing = !isMeasurementValid(values);
    const isPossible = [values.weight, values.waistline].map(getMeasurementNumberValue).every(isPossibleMeasurement);
    if (!isMissing && isPossible) return false;
    triggerHaptic('notificationError');
    const message = I18n.t(isMissing ? 'measurementTracker.edit.missingFields' : 'measurementTracker.edit.impossibleNumber');
    openToast({ toastProps: { type: 'warning', message }, toastDuration: 5000 });
    if (isMissing) form.setError('weight', { type: 'required' });
    navigateToSection('measurement');
    return true;
  };

  const save = async () => {
    const values = form.getValues();
    form.clearErrors('weight');
    if (refuseMeasurement(values)) return;
    const { measurementUnits: unitSystem } = useSettingsStore.getState();
    await saveRecords({ values, starting: defaultValues as CheckInFormValues, unitSystem });
    // All is saved: whatever becomes of the question can't change that.
    await promptDailyCheckInNotifications().catch((error: unknown) => captureException(error, 'check-in-prompt'));
    openToast({
      toastProps: { type: 'success', message: I18n.t('app.toastUpdateSuccessMessage') },
      toastDuration: 5000,
    });
    triggerHaptic('notificationSuccess');
    form.reset(values);
    refetch();
  };

  return async () => {
    // The loader needs a moment to cover the button.
    if (isSaving.current) return;
    isSaving.current = true;
    openLoader();
    try {
      await save();
    } catch (error) {
      captureException(error, 'check-in-submit');
      openToast({ toastProps: { type: 'warning', message: I18n.t('app.fetchError') }, toastDuration: 3000 });
    } finally {
      closeLoader();
      isSaving.current = false;
    }
  };
}

const styles = StyleSheet.create({
  place: {
    width: '100%',
    maxWidth: CONTAINER_SIZES.L + (isTablet ? 0 : 54),
    alignSelf: 'center',
    paddingTop: 16,
    paddingHorizontal: isTablet ? 0 : 27,
  },
});
