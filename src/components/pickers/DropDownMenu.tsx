import { Modal, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';

import { QUICK_SPRING, scaleIntoView } from '../animations/intoView';
import { Icon } from '../icons/Icon';
import { AndroidBackHandler } from '../modals/AndroidBackHandler';
import { Text } from '../text/Text';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { shadows } from '../theme/shadows';
import { commonStyles } from '../theme/styles/commonStyles';

export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  anchor: Anchor;
  options: string[];
  /** The one that holds now is marked. */
  selectedIndex?: number;
  onChoose: (index: number) => void;
  onDismiss: () => void;
}

const ROW = 50;
const WIDTH = 250;
const GAP = 8;
const MARGIN = 12;

const unfold = scaleIntoView({ scale: 0.92, spring: QUICK_SPRING });

/** A short menu below its anchor, or above it where the screen ends. */
export function DropDownMenu({ anchor, options, selectedIndex, onChoose, onDismiss }: Props) {
  const screen = useWindowDimensions();
  const height = options.length * ROW + 2 * PADDING;
  const below = anchor.y + anchor.height + GAP;
  const opensUp = below + height + MARGIN > screen.height && anchor.y - GAP - height > MARGIN;
  const centred = anchor.x + anchor.width / 2 - WIDTH / 2;
  const place = {
    top: opensUp ? anchor.y - GAP - height : below,
    left: Math.max(MARGIN, Math.min(centred, screen.width - WIDTH - MARGIN)),
    transformOrigin: opensUp ? 'bottom' : 'top',
  };

  return (
    <Modal transparent visible statusBarTranslucent navigationBarTranslucent onRequestClose={onDismiss}>
      <AndroidBackHandler hookParams={{ handler: onDismiss, dependencies: [onDismiss] }} />
      <Pressable testID="menu-overlay" accessible={false} onPress={onDismiss} style={commonStyles.absoluteFill} />
      <Animated.View role="menu" style={[styles.menu, place, unfold]}>
        {options.map((option, index) => (
          <Pressable
            key={option}
            role="menuitem"
            aria-selected={selectedIndex === undefined ? undefined : index === selectedIndex}
            onPress={() => onChoose(index)}
            android_ripple={{ color: withAlpha(colors.v2.purple, 0.12) }}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          >
            <Text look="body" weight="semibold" numberOfLines={1} style={styles.label}>
              {option}
            </Text>
            {index === selectedIndex ? (
              <Icon name="check" size={18} strokeWidth={2.4} color={colors.v2.purple} />
            ) : null}
          </Pressable>
        ))}
      </Animated.View>
    </Modal>
  );
}

const PADDING = 8;

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    width: WIDTH,
    paddingVertical: PADDING,
    borderRadius: 18,
    backgroundColor: colors.white,
    boxShadow: shadows.dialog,
  },
  option: { flexDirection: 'row', alignItems: 'center', height: ROW, paddingHorizontal: 20 },
  pressed: { backgroundColor: colors.v2.pinkUltraLight },
  label: { flex: 1 },
});
