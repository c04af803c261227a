import { StyleSheet } from 'react-native';

import { isTablet } from '@/components/theme/metrics';
import { MeasurementEntriesList } from '../MeasurementEntriesList';
import { ListItem } from './ListItem';
import { getHeaderHeights } from './listMeasures';
import { useScrollAnimation } from './MeasurementEntriesScrollAnimation';
import { useColumns } from './useColumns';

/** The entries as a table. */
export function List() {
  const { listRef, scrollHandlers } = useScrollAnimation();
  const columns = useColumns();
  return (
    <MeasurementEntriesList
      ref={listRef}
      onScroll={scrollHandlers.list}
      renderItem={({ item }) => <ListItem measurementHistory={item} columns={columns} />}
      contentContainerStyle={[styles.list, { paddingTop: getHeaderHeights().listTop }]}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: isTablet ? 0 : 20 } });
