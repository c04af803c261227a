import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { openFacebookAppOrWebsite } from '@/utils/externalLinks';
import { SectionTitle } from '../page/SectionTitle';
import { SlideIn } from '../page/SlideIn';

export function Community() {
  const open = () => {
    openFacebookAppOrWebsite();
    void logEvent('community_open');
  };
  return (
    <SlideIn row={1}>
      <SectionTitle>{I18n.t('settings.community')}</SectionTitle>
      <Text look="body" color={colors.v2.black6} style={{ marginBottom: 18 }}>
        {I18n.t('settings.communityLabel')}
      </Text>
      <Button gap={10} icon={<Icon name="heart-filled" size={18} color={colors.white} />} iconPosition="left" onPress={open}>
        {I18n.t('settings.communityButton')}
      </Button>
    </SlideIn>
  );
}
