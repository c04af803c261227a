import { Gradient } from '@/components/decoration/Gradient';
import { Icon } from '@/components/icons/Icon';
import colors from '@/components/theme/colors';
import { BLUE_GRADIENT_COLORS } from '@/components/theme/styles/sharedButtonStyles';
import { I18n } from '@/localisation/I18n';
import { BUTTON_GAP, BUTTON_SIZE, FloatingKeyboardButton } from './FloatingKeyboardButton';

interface Props {
  /** "check" completes or saves, "arrow-right" goes to the next field. */
  icon?: 'check' | 'arrow-right';
  onPress?: () => void;
  visible: boolean;
}

export function CustomKeyboardButton({ icon = 'check', onPress, visible }: Props) {
  return (
    <FloatingKeyboardButton
      visible={visible}
      accessibilityLabel={I18n.t(icon === 'check' ? 'global.complete' : 'global.next')}
      onPress={onPress}
      bottom={BUTTON_GAP}
      delays={[120, 0]}
    >
      <Gradient colors={BLUE_GRADIENT_COLORS} angle={160} style={{ borderRadius: BUTTON_SIZE / 2 }} />
      <Icon name={icon} size={26} color={colors.white} strokeWidth={2.2} />
    </FloatingKeyboardButton>
  );
}
