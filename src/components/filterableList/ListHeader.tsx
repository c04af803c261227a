import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { I18n } from '@/localisation/I18n';
import { Icon } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import { Text } from '../text/Text';
import { readableOnWhite } from '../theme/colorMath';
import { filterableListStyles } from '../theme/styles/filterableListStyles';

interface Props {
  title?: string;
  /** How many results there are. */
  total: number;
  /** The count stays away until it is known. */
  isLoading: boolean;
  activeFiltersCount: number;
  onPressResetFilters: () => void;
  /** Brings the count into view together with the filter button. */
  filterButtonContainerStyle?: StyleProp<ViewStyle>;
  /** Of the count, darkened until it can be read; that of texts when absent. */
  color?: string;
}

/** Over a list: its title, "12 results" and the chip that frees it of its filters. */
export function ListHeader(props: Props) {
  const { title, total, isLoading, activeFiltersCount, onPressResetFilters, filterButtonContainerStyle, color } = props;
  const activeFilters = I18n.t(activeFiltersCount > 1 ? 'profile.history.activeFilters' : 'profile.history.activeFilter');
  return (
    <View style={styles.header}>
      {title ? (
        <Text look="title" accessibilityRole="header" style={filterableListStyles.title}>
          {title}
        </Text>
      ) : null}
      {isLoading ? (
        // Its line stays free, so that nothing moves when it comes.
        <Text look="body" style={filterableListStyles.resultsCount}>
          {' '}
        </Text>
      ) : (
        <Animated.View style={[filterableListStyles.results, filterButtonContainerStyle]}>
          <Text look="body" style={[filterableListStyles.resultsCount, color ? { color: readableOnWhite(color) } : null]}>
            {`${total} ${I18n.t(total > 1 ? 'global.resultPlural' : 'global.resultSingular')}`}
          </Text>
          {activeFiltersCount > 0 ? (
            <TouchableScale
              onPress={onPressResetFilters}
              containerStyle={styles.resetArea}
              style={filterableListStyles.activeFilter}
            >
              <Text look="caption" size={10}>{`${activeFiltersCount} ${activeFilters}`}</Text>
              <Icon name="close" size={9} strokeWidth={2.2} style={styles.cross} />
            </TouchableScale>
          ) : null}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 52, justifyContent: 'center' },
  resetArea: { minHeight: 44, justifyContent: 'center' },
  cross: { marginLeft: 5 },
});
