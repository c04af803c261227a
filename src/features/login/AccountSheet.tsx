import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { BaseModal } from '../../components/modals/BaseModal';
import { setNewPasswordModalStyles as styles } from './setNewPasswordModalStyles';

interface Props {
  title: string;
  subtitle: string;
  /** Buttons or a field, as wide as the column. */
  children: ReactNode;
}

/** The bottom sheet that invites to something about her account. */
export function AccountSheet({ title, subtitle, children }: Props) {
  return (
    <BaseModal position="bottom" withHandle>
      <View style={styles.sheet}>
        <View style={styles.column}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
          {children}
        </View>
      </View>
    </BaseModal>
  );
}
