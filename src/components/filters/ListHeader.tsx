import { StyleSheet, View } from 'react-native';

import { I18n } from '../../localisation/I18n';
import { Icon } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import { Text } from '../text/Text';
import colors from '../theme/colors';
import { filterableListStyles } from '../theme/styles/filterableListStyles';
import { Reveal } from './Reveal';

interface Props {
  title?: string;
  /** How many results there are. */
  total: number;
  isLoading: boolean;
  /** 0 hides the chip that resets them. */
  activeFiltersCount: number;
  onPressResetFilters: () => void;
  /** False keeps the line of results out of view. */
  isShown: boolean;
}

/** "Blogs", "12 results", "1 active filter ×": the head of a list that can be filtered. */
export function ListHeader({ title, total, isLoading, activeFiltersCount, onPressResetFilters, isShown }: Props) {
  const results = I18n.t(total > 1 ? 'global.resultPlural' : 'global.resultSingular');
  const activeFilters = I18n.t(activeFiltersCount > 1 ? 'profile.history.activeFilters' : 'profile.history.activeFilter');
  return (
    <View style={filterableListStyles.header}>
      {title ? (
        <Text look="title" accessibilityRole="header" style={filterableListStyles.title}>
          {title}
        </Text>
      ) : null}
      <View style={styles.line}>
        {isLoading ? null : (
          <Reveal isShown={isShown}>
            <View style={filterableListStyles.results}>
              <Text look="body" style={filterableListStyles.resultsCount}>{`${total} ${results}`}</Text>
              {activeFiltersCount > 0 ? (
                <TouchableScale accessibilityRole="button" hitSlop={8} containerStyle={styles.chip} style={filterableListStyles.activeFilter} onPress={onPressResetFilters}>
                  <Text look="caption" size={9} style={filterableListStyles.activeFilterLabel}>
                    {`${activeFiltersCount} ${activeFilters}`}
                  </Text>
                  <Icon name="close" size={9} strokeWidth={2.5} color={colors.v2.black3} style={styles.cross} />
                </TouchableScale>
              ) : null}
            </View>
          </Reveal>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // It keeps its height while it has nothing to say.
  line: { minHeight: 44, justifyContent: 'center' },
  chip: { minHeight: 44, justifyContent: 'center' },
  cross: { marginLeft: 5 },
});
