import { scrollByKeys } from 'design/frames/scrollByKeys';
import { type Ref, useMemo } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { applyItemCountToAccessibilityHint } from './applyItemCountToAccessibilityHint';
import { snapBy, standOut } from './carouselLayout';

export type CarouselItem<Item> = Item & { accessibilityHint: string };

type Props<Item> = Pick<
  FlatListProps<CarouselItem<Item>>,
  'onScroll' | 'onEndReached' | 'onEndReachedThreshold'
> & {
  items: readonly Item[];
  renderItem: ListRenderItem<CarouselItem<Item>>;
  styles?: StyleProp<ViewStyle>;
  /** Lets the carousel rest only at the start of a tile of this width. */
  tileWidth?: number;
  /** How much of the next tile shows at the edge. */
  peekWidth?: number;
  /** No tile can be pressed, so the keyboard stops at the carousel itself to scroll it. */
  isReadOnly?: boolean;
  flatListRef?: Ref<FlatList<CarouselItem<Item>>>;
  customKeyExtractor?: (item: Item) => string;
};

/** Tiles side by side. Each has loaded or begun something, so none is reused for another item. */
export function BasicCarousel<Item extends object>({
  items,
  renderItem,
  styles,
  tileWidth = 0,
  peekWidth = 0,
  isReadOnly = false,
  customKeyExtractor,
  flatListRef,
  ...scrolling
}: Props<Item>) {
  const data = useMemo(() => items.map(applyItemCountToAccessibilityHint), [items]);

  const snapping = tileWidth !== 0 && {
    ...scrolling,
    ...snapBy(tileWidth - peekWidth),
    ref: flatListRef,
    scrollEventThrottle: 16,
  };

  return (
    <View style={styles}>
      <FlatList
        {...standOut}
        {...snapping}
        {...(isReadOnly && scrollByKeys)}
        data={data}
        horizontal
        keyExtractor={(item, index) => customKeyExtractor?.(item) ?? `${index}`}
        renderItem={renderItem}
        showsHorizontalScrollIndicator={false}
        testID="carousel-flatlist"
      />
    </View>
  );
}
