import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Screen } from '../screen/Screen';
import { FixedTabBarWithSearch } from '../tabBars/FixedTabBarWithSearch';
import type { HeaderTabItem } from '../tabBars/HeaderTab';
import { viewportWidth } from '../theme/metrics';
import { HEADER_HEIGHT } from '../theme/styles/fixedTabBarWithSearchStyles';

interface Props {
  tabs: HeaderTabItem[];
  /** The one to open on. */
  defaultTabIndex?: number;
  /** Every press counts, also on the page that shows. */
  onPressTab: (index: number) => void;
  /** A page each; `chosen` is the one she last pressed, 0 before. */
  pages: ((isChosen: boolean) => ReactNode)[];
  inputPlaceholder: string;
  /** Lies over the pages while she searches, with what she typed. */
  overlay: (text: string) => ReactNode;
  backdrop?: ReactNode;
}

const SLIDE = { duration: 320, easing: Easing.out(Easing.cubic) };

/** A tab of the app with pages side by side, under a header with their names and a search. */
export function SearchablePages(props: Props) {
  const { tabs, defaultTabIndex = 0, onPressTab, pages, inputPlaceholder, overlay, backdrop } = props;
  const [chosenPage, setChosenPage] = useState(0);
  const [shownPage, setShownPage] = useState(defaultTabIndex);
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState('');
  const offset = useSharedValue(defaultTabIndex * viewportWidth);
  // In parts of the row, so that the pages fill any window.
  const row = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-100 * offset.get()) / (viewportWidth * pages.length)}%` }],
  }));

  const showPage = (index: number) => {
    offset.set(withTiming(index * viewportWidth, SLIDE));
    setChosenPage(index);
    setShownPage(index);
    onPressTab(index);
  };

  return (
    <Screen
      scroll={false}
      top={HEADER_HEIGHT + 16}
      backdrop={backdrop}
      header={
        <FixedTabBarWithSearch
          tabs={tabs}
          horizontalAnimatedValue={offset}
          onPressTab={showPage}
          inputPlaceholder={inputPlaceholder}
          onTextChange={setText}
          onSearchStarts={() => setIsSearching(true)}
          onSearchEnds={() => setIsSearching(false)}
        />
      }
    >
      <View style={styles.frame}>
        <Animated.View style={[styles.row, { width: `${100 * pages.length}%` }, row]}>
          {pages.map((page, index) => {
            const isHidden = isSearching || index !== shownPage;
            return (
              <View
                key={index}
                style={styles.page}
                aria-hidden={isHidden}
                importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
                // Keeps the keyboard of a browser out.
                {...{ inert: isHidden }}
              >
                {page(index === chosenPage)}
              </View>
            );
          })}
        </Animated.View>
      </View>
      {isSearching ? overlay(text) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
  page: { flex: 1 },
});
