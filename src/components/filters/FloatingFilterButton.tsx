import { StyleSheet, Text as PlainText, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { I18n } from '../../localisation/I18n';
import { Gradient } from '../decoration/Gradient';
import { Icon } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import colors from '../theme/colors';
import { filterableListStyles } from '../theme/styles/filterableListStyles';
import { PURPLE_WORKOUT_GRADIENT_COLORS } from '../theme/styles/sharedButtonStyles';
import { Reveal } from './Reveal';

interface Props {
  /** From the top of the page. */
  top: number;
  activeFiltersCount: number;
  onPress: () => void;
  isShown?: boolean;
  /** Moves it along with the list. */
  style?: AnimatedStyle<ViewStyle>;
}

/** Floats at the right over a list and opens its filter sheet. */
export function FloatingFilterButton({ top, activeFiltersCount, onPress, isShown = true, style }: Props) {
  return (
    <Animated.View pointerEvents="box-none" style={[filterableListStyles.filterButtonContainer, { top }, style]}>
      <Reveal isShown={isShown}>
        <TouchableScale accessibilityRole="button" disabled={!isShown} style={filterableListStyles.filterButton} onPress={onPress}>
          <Icon name="filter" size={15} strokeWidth={2.2} color={colors.v2.purple} style={styles.icon} />
          <PlainText style={filterableListStyles.filterButtonLabel}>{I18n.t('profile.history.filterButtonLabel')}</PlainText>
          {activeFiltersCount > 0 ? (
            <View style={filterableListStyles.filterCounter}>
              <Gradient colors={PURPLE_WORKOUT_GRADIENT_COLORS} angle={60} />
              <PlainText style={filterableListStyles.filterCounterLabel}>{activeFiltersCount}</PlainText>
            </View>
          ) : null}
        </TouchableScale>
      </Reveal>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ icon: { marginRight: 8 } });
