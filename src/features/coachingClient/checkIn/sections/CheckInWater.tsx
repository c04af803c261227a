import FormTextInput from '@/components/inputs/FormTextInput';
import { Text } from '@/components/text/Text';
import { I18n } from '@/localisation/I18n';
import { CheckInInputLabel } from './CheckInInputLabel';
import { getCheckInInputProps } from './checkInInput';
import { hintStyle } from './hintStyle';

/** The day's water in millilitres, the same figure as on the water intake screen. */
export function CheckInWater() {
  const label = I18n.t('coachingClient.waterIntake.water');
  return (
    <>
      <CheckInInputLabel>{label}</CheckInInputLabel>
      <FormTextInput
        {...getCheckInInputProps('water')}
        accessibilityLabel={label}
        textInputProps={{ keyboardType: 'number-pad' }}
      />
      <Text look="note" style={hintStyle}>
        {I18n.t('coachingClient.checkIn.syncedWithWaterIntakeTracker')}
      </Text>
    </>
  );
}
