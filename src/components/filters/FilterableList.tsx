import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';

import { FetchedList } from '../fetched/FetchedList';
import { useScreenRoom } from '../screen/screenRoom';
import { isXLWidth } from '../theme/metrics';
import { FloatingFilterButton } from './FloatingFilterButton';
import { ListHeader } from './ListHeader';

type ListProps<Item> = Omit<ComponentProps<typeof FetchedList<Item>>, 'ListHeaderComponent' | 'numColumns'>;

interface Props<Item> extends ListProps<Item> {
  /** Scrolls away above the title. */
  header?: ReactNode;
  title?: string;
  /** How many results there are. */
  total: number;
  activeFiltersCount: number;
  onResetFilters: () => void;
  /** The items are taken away until the reset is over. */
  isResetting?: boolean;
  onOpenFilters: () => void;
  /** Of the filter button, when it doesn't stand beside the first line of the list. */
  buttonTop?: number;
  /** Moves the filter button along with the list. */
  buttonStyle?: AnimatedStyle<ViewStyle>;
}

/** A list of cards, in two columns on tablets, with the button to its filter sheet and the number of results. */
export function FilterableList<Item>({
  query,
  items,
  header,
  title,
  total,
  activeFiltersCount,
  onResetFilters,
  isResetting = false,
  onOpenFilters,
  buttonTop,
  buttonStyle,
  ...list
}: Props<Item>) {
  const { top } = useScreenRoom();
  const shownItems = isResetting ? undefined : items;
  // An empty list can still be filtered otherwise; one without filters has nothing to choose from.
  const isShown = shownItems !== undefined && (shownItems.length > 0 || activeFiltersCount > 0);
  return (
    <View style={styles.page}>
      <FetchedList
        gap={20}
        {...list}
        {...cardColumns}
        query={isResetting ? { ...query, isLoading: true, isSuccess: false, hasNextPage: false } : query}
        items={shownItems}
        ListHeaderComponent={
          <>
            {header}
            <ListHeader
              title={title}
              total={total}
              isLoading={query.isLoading}
              activeFiltersCount={activeFiltersCount}
              onPressResetFilters={onResetFilters}
              isShown={isShown}
            />
          </>
        }
      />
      <FloatingFilterButton
        top={buttonTop ?? top}
        activeFiltersCount={activeFiltersCount}
        onPress={onOpenFilters}
        isShown={isShown}
        style={buttonStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { justifyContent: 'space-between' },
});

/** For lists of cards without filters: `<FetchedList {...cardColumns}>`. Cards are half as wide on tablets. */
export const cardColumns = isXLWidth ? ({ numColumns: 2, columnWrapperStyle: styles.row } as const) : {};
