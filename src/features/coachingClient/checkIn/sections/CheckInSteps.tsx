import { useFormContext, useFormState, useWatch } from 'react-hook-form';

import FormTextInput from '@/components/inputs/FormTextInput';
import { Text } from '@/components/text/Text';
import { I18n } from '@/localisation/I18n';
import { useSettingsStore } from '@/store/modules/userSettings';
import { logEvent } from '@/utils/analytics';
import type { CheckInFormValues } from '../checkInForm';
import { CheckInInputLabel } from './CheckInInputLabel';
import { getCheckInInputProps } from './checkInInput';
import { hintStyle } from './hintStyle';

export function CheckInSteps() {
  const isHealthAppConnected = useSettingsStore((settings) => settings.isHealthAppConnected);
  const { control } = useFormContext<CheckInFormValues>();
  const { defaultValues } = useFormState<CheckInFormValues>({ control });
  const steps = useWatch({ control, name: 'steps' });

  const isManual = (text: string) => Boolean(defaultValues?.isStepsManually) || text !== defaultValues?.steps;
  const onChangeText = (text: string) => {
    if (isManual(text) && !isManual(steps)) void logEvent('check-in-change-steps-manually', { steps: text });
  };

  const label = I18n.t('coachingClient.general.steps');
  return (
    <>
      <CheckInInputLabel>{label}</CheckInInputLabel>
      <FormTextInput
        {...getCheckInInputProps('steps')}
        accessibilityLabel={label}
        textInputProps={{ keyboardType: 'number-pad', onChangeText }}
      />
      {isHealthAppConnected ? (
        <Text look="note" style={hintStyle}>
          {I18n.t(isManual(steps) ? 'coachingClient.checkIn.stepsManually' : 'coachingClient.checkIn.stepsFromHealthApp')}
        </Text>
      ) : null}
    </>
  );
}
