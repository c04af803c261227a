import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Gradient } from '../decoration/Gradient';
import { FetchedList } from '../fetched/FetchedList';
import { ScreenRoomContext, useScreenRoom } from '../screen/screenRoom';
import { isXLWidth } from '../theme/metrics';
import { filterableListStyles } from '../theme/styles/filterableListStyles';
import { HEADER_GRADIENT } from '../theme/styles/screenContainerStyles';
import { FilterButton } from './FilterButton';
import { ListHeader } from './ListHeader';

interface Props<Item> extends Pick<
  ComponentProps<typeof FetchedList<Item>>,
  'query' | 'items' | 'keyExtractor' | 'empty' | 'ref' | 'scrollOffset' | 'contentContainerStyle'
> {
  /** Cards with a heart on their left edge. */
  renderItem: (item: Item, index: number) => ReactElement;
  title?: string;
  /** How many results there are, loaded or not. */
  total: number;
  activeFiltersCount: number;
  /** Without it there is nothing to filter, and no button. */
  onPressFilter?: () => void;
  onPressResetFilters: () => void;
  /** Keeps the spinner at the end while the list is being freed of its filters. */
  isResetting?: boolean;
  /** Wide screens have two columns when absent. */
  columns?: number;
  /** Lets the list pale away under the header; the filter button stays above. */
  hasTopFade?: boolean;
  /** Scrolls away above the title. */
  lead?: ReactNode;
  /** Where the filter button stands, from the top of the content. */
  buttonTop?: number;
  /** How far it rises with the list before it stays. */
  buttonRise?: number;
  /** Of the count, the filter button and the spinner; the usual ones when absent. */
  color?: string;
}

/** Cards to look through: how many there are, the button that filters them, and every page of them. */
export function FilterableList<Item>(props: Props<Item>) {
  const { query, items, keyExtractor, empty, ref, renderItem, title, total, lead } = props;
  const { activeFiltersCount, onPressFilter, onPressResetFilters, isResetting = false } = props;
  const { columns = isXLWidth ? 2 : 1, buttonTop = 0, buttonRise = 0, color, hasTopFade = false } = props;
  const { top: freeTop, bottom } = useScreenRoom();
  const top = title && !lead ? freeTop + TITLE_GAP : freeTop;
  const ownOffset = useSharedValue(0);
  const { scrollOffset = ownOffset, contentContainerStyle } = props;
  const buttonMotion = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrollOffset.get(), [-500, 0, buttonRise || 1], [500, 0, -buttonRise], 'clamp') }],
  }));

  // Absent items are on their way; an empty answer to a filter leaves her the way to change it.
  const isRevealed = Boolean(items && (items.length > 0 || activeFiltersCount > 0));
  const reveal = [styles.reveal, isRevealed ? styles.revealed : styles.hidden];

  return (
    <View style={styles.frame}>
      <ScreenRoomContext value={{ top, bottom }}>
        <FetchedList
          ref={ref}
          query={isResetting ? { ...query, isLoading: true } : query}
          items={items}
          scrollOffset={scrollOffset}
          contentContainerStyle={contentContainerStyle}
          loaderColor={color}
          numColumns={columns}
          columnWrapperStyle={columns > 1 ? styles.row : undefined}
          keyExtractor={keyExtractor}
          gap={CARD_GAP}
          renderItem={({ item, index }) => (
            <View style={[styles.cell, columns > 1 && styles.narrowCell]}>{renderItem(item, index)}</View>
          )}
          ListHeaderComponent={
            <>
              {lead}
              <ListHeader
                title={title}
                total={total}
                isLoading={!query.isSuccess && !items?.length}
                activeFiltersCount={activeFiltersCount}
                onPressResetFilters={onPressResetFilters}
                filterButtonContainerStyle={reveal}
                color={color}
              />
            </>
          }
          empty={empty}
        />
      </ScreenRoomContext>
      {hasTopFade ? <Gradient colors={HEADER_GRADIENT} style={{ bottom: undefined, height: top }} /> : null}
      {onPressFilter ? (
        <Animated.View
          pointerEvents="box-none"
          style={[filterableListStyles.filterButtonContainer, { top: top + buttonTop }, buttonMotion]}
        >
          <Animated.View aria-hidden={!isRevealed} pointerEvents={isRevealed ? 'auto' : 'none'} style={reveal}>
            <FilterButton activeFiltersCount={activeFiltersCount} onPress={onPressFilter} color={color} />
          </Animated.View>
        </Animated.View>
      ) : null}
    </View>
  );
}

const CARD_GAP = 24;
/** Between the round back button and a title below it. */
const TITLE_GAP = 14;
/** The heart reaches over the card's edge. */
const HEART_ROOM = 13;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  row: { justifyContent: 'space-between' },
  cell: { width: '100%', paddingLeft: HEART_ROOM },
  narrowCell: { width: '49%', maxWidth: 312 },
  reveal: {
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 250,
    transitionTimingFunction: 'ease-out',
  } as object,
  revealed: { opacity: 1, transform: [{ translateY: 0 }] },
  hidden: { opacity: 0, transform: [{ translateY: 14 }] },
});
