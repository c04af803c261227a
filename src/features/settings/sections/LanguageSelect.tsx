import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/decoration/Gradient';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { COLOR_GRADIENT } from '@/components/theme/styles/settingsBackgroundLayout';
import { LanguageMenu } from '@/features/landing/LanguageMenu';
import { I18n } from '@/localisation/I18n';
import { getLanguageFromLocale } from '@/localisation/languages';
import { useSettingsStore } from '@/store/modules/userSettings';

export function LanguageSelect() {
  const locale = useSettingsStore((state) => state.locale);
  return (
    <View style={styles.line}>
      <Text look="label" style={styles.label}>
        {I18n.t('settings.language')}
      </Text>
      <LanguageMenu context="settings">
        <View style={styles.field}>
          <Gradient colors={COLOR_GRADIENT} angle={90} style={styles.ground} />
          <Text look="body" weight="semibold" color={colors.white} style={styles.value}>
            {getLanguageFromLocale(locale).longName}
          </Text>
          <Icon name="chevron-down" size={14} strokeWidth={3} color={colors.white} />
        </View>
      </LanguageMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
  field: { minWidth: 140, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 11, paddingHorizontal: 18 },
  ground: { borderRadius: 22 },
  value: { position: 'relative', flexGrow: 1 },
});
