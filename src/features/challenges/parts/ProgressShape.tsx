import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckMark } from '@/components/icons/CheckMark';
import { TouchableScale } from '@/components/press/TouchableScale';
import { ProgressRing } from '@/components/progress/ProgressRing';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { dropShadow } from '@/components/theme/shadows';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { isFullyDone } from '@/utils/numbers';
import { Crown } from './Crown';
import { MemberPicture } from './MemberPicture';

interface Props {
  percentage: number;
  bordered?: boolean;
  disabled?: boolean;
  accessibilityLabel: string;
  onPress: () => void;
  /** Shown beside the ring. */
  children: ReactNode;
}

/** The member's picture in a ring that fills with the workouts that she has completed. */
export function ProgressShape({ percentage, bordered, disabled, accessibilityLabel, onPress, children }: Props) {
  const isComplete = isFullyDone(percentage);
  return (
    <TouchableScale
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.shape, bordered ? styles.bordered : styles.raised]}
    >
      <View style={styles.ring}>
        <ProgressRing
          size={56}
          strokeWidth={4}
          startAngle={180}
          percentage={percentage || 0}
          duration={800}
          color={isComplete ? colors.yellow2 : colors.red}
          trackColor={withAlpha(colors.v2.black4, 0.1)}
        >
          <MemberPicture size={40} />
        </ProgressRing>
        {isComplete ? (
          <>
            <Crown style={styles.crown} />
            <View style={styles.badge}>
              <CheckMark width={9} height={7} fill={colors.v2.black3} />
            </View>
          </>
        ) : null}
      </View>
      {children}
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  shape: {
    width: '100%',
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 35,
    borderBottomLeftRadius: 35,
    backgroundColor: colors.white,
  },
  bordered: { borderWidth: 1, borderRightWidth: 0, borderColor: withAlpha(colors.v2.black3, 0.1) },
  raised: { boxShadow: dropShadow(6, 20, colors.v2.black3, 0.14) },
  ring: { width: 70, height: 70, ...commonStyles.centerContent },
  crown: { position: 'absolute', top: -11 },
  badge: {
    position: 'absolute',
    bottom: 2,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: colors.yellow2,
    ...commonStyles.centerContent,
  },
});
