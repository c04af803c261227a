import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { links } from '@/platform/links';
import { logEvent } from '@/utils/analytics';
import { STORE_URL } from '@/utils/externalLinks';
import { isIOS, os } from '@/utils/os';
import { SectionTitle } from '../page/SectionTitle';
import { SlideIn } from '../page/SlideIn';

const REVIEW_URL = isIOS ? `${STORE_URL}?action=write-review` : STORE_URL;

export function RateTheApp() {
  const rate = () => {
    void logEvent('rate_app', { os });
    links.open(REVIEW_URL).catch(() => undefined);
  };
  return (
    <>
      <SlideIn row={10}>
        <SectionTitle>{I18n.t('global.more')}</SectionTitle>
      </SlideIn>
      <Button
        type="primaryOutlined"
        gap={10}
        icon={<Icon name="star-filled" size={18} color={colors.v2.purple} />}
        iconPosition="left"
        onPress={rate}
      >
        {I18n.t('settings.rate')}
      </Button>
    </>
  );
}
