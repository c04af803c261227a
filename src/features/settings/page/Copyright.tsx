import { StyleSheet } from 'react-native';

import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { openWebsite } from '@/utils/externalLinks';

export function Copyright() {
  return (
    <TouchableScale accessibilityRole="link" onPress={() => void openWebsite()} style={styles.line}>
      <Text look="note" align="center" color={colors.gray3}>
        {`${I18n.t('settings.madeByPrefix')} `}
        <Text look="inherit" weight="bold" color={colors.v2.purple}>
          Veza
        </Text>
        {` ${I18n.t('settings.madeBySuffix')}`}
      </Text>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({ line: { padding: 14 } });
