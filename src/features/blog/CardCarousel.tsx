import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { CarouselDots } from './CarouselDots';
import { ITEM_SIZE, MARGIN_BETWEEN_ITEMS } from './cardSizes';
import { useCarouselDots } from './useCarouselDots';

interface Props<Item> {
  items: Item[];
  renderCard: (item: Item, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle: StyleProp<ViewStyle>;
}

/** Large cards side by side, and the dots that tell which one is in front. */
export function CardCarousel<Item>({ items, renderCard, style, contentContainerStyle }: Props<Item>) {
  const { onScroll, dotsAnimatedStyles } = useCarouselDots();
  return (
    <>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={ITEM_SIZE + MARGIN_BETWEEN_ITEMS}
        snapToEnd={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={style}
        contentContainerStyle={contentContainerStyle}
      >
        {items.map(renderCard)}
      </Animated.ScrollView>
      <CarouselDots count={items.length} dotsAnimatedStyles={dotsAnimatedStyles} />
    </>
  );
}
