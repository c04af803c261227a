import { StyleSheet, View } from 'react-native';

import { SortMenu } from '@/components/menus/SortMenu';
import { I18n } from '@/localisation/I18n';
import { useMeasurementTrackerGraph } from '../MeasurementTrackerGraphProvider';

export function BodyMeasurementHeader() {
  const { menuItems, activeMenuItem, onChange } = useMeasurementTrackerGraph();
  return (
    <View style={styles.row}>
      <SortMenu
        title={I18n.t('profile.measurementTracker.sortTitle')}
        menuItems={menuItems}
        selectedMenuItemKey={activeMenuItem.actionKey}
        onPressSortItem={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
});
