import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid, isIOS } from '../../utils/os';
import { useHaptics } from '../press/useHaptics';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { CloseButton } from './CloseButton';
import { ModalHandle } from './ModalHandle';
import { useModal, type ModalPosition } from './useModal';

interface Props {
  children: ReactNode;
  /** A sheet is square where it meets the edge of the screen. */
  position?: ModalPosition;
  withCloseButton?: boolean;
  withHandle?: boolean;
  withShadow?: boolean;
}

/** The white sheet that a modal's content is drawn on; the content gives it its size. */
export function BaseModal({ children, position = 'center', withCloseButton, withHandle, withShadow }: Props) {
  const insets = useSafeAreaInsets();
  const { closeModal } = useModal();
  const { triggerHaptic } = useHaptics();

  const pressClose = () => {
    triggerHaptic('clockTick');
    closeModal();
  };

  return (
    <View
      testID="modal-container"
      style={[
        styles.sheet,
        position !== 'top' && styles.roundTop,
        position !== 'bottom' && styles.roundBottom,
        position === 'bottom' && [styles.bottomSheet, { paddingBottom: BLEED + (isAndroid ? insets.bottom : 0) }],
        withShadow && isIOS && styles.shadow,
      ]}
    >
      {children}
      {withCloseButton ? <CloseButton onPress={pressClose} /> : null}
      {withHandle ? <ModalHandle /> : null}
    </View>
  );
}

/** A bottom sheet reaches below the screen, so that no gap opens when it is pulled up. */
const BLEED = 50;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, overflow: 'hidden', backgroundColor: colors.white },
  roundTop: { borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  roundBottom: { borderBottomLeftRadius: 40, borderBottomRightRadius: 40 },
  bottomSheet: { marginBottom: -BLEED },
  shadow: { boxShadow: [{ offsetX: 0, offsetY: 15, blurRadius: 30, color: withAlpha(colors.black, 0.1) }] },
});
