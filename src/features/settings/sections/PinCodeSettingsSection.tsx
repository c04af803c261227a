import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { PinCodeButtons } from '@/features/pinCode/PinCodeButtons';
import { I18n } from '@/localisation/I18n';
import { SectionTitle } from '../page/SectionTitle';
import { SlideIn } from '../page/SlideIn';

export function PinCodeSettingsSection() {
  return (
    <>
      <SlideIn row={7}>
        <SectionTitle>{I18n.t('settings.pinCode')}</SectionTitle>
        <Text look="body" color={colors.v2.black6} style={{ marginBottom: 18 }}>
          {I18n.t('settings.pinCodeLabel')}
        </Text>
      </SlideIn>
      <SlideIn row={8}>
        <PinCodeButtons />
      </SlideIn>
    </>
  );
}
