import { scrollByKeys } from 'design/frames/scrollByKeys';
import { type Ref, useMemo } from 'react';
import {
  type FlatList,
  type FlatListProps,
  type ListRenderItem,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { applyItemCountToAccessibilityHint } from './applyItemCountToAccessibilityHint';
import { allowOverflow, snapBy } from './carouselLayout';
import { HorizontalList } from './HorizontalList';

export type CarouselItem<Item> = Item & { accessibilityHint: string };

type Props<Item> = Pick<
  FlatListProps<CarouselItem<Item>>,
  'onScroll' | 'onEndReached' | 'onEndReachedThreshold'
> & {
  items: readonly Item[];
  /** A tile needs a width, but no `flexGrow`, which makes it much too high on phones. */
  renderItem: ListRenderItem<CarouselItem<Item>>;
  styles?: StyleProp<ViewStyle>;
  /** If set, the carousel snaps to tiles of this width. */
  tileWidth?: number;
  /** How much of the next tile is visible at the edge. */
  peekWidth?: number;
  /** Set this if no tile can be pressed, so that the keyboard can focus and scroll the list. */
  isReadOnly?: boolean;
  flatListRef?: Ref<FlatList<CarouselItem<Item>>>;
  customKeyExtractor?: (item: Item) => string;
};

/** Renders tiles side by side. Tiles are not recycled, because each has its own state. */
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
      <HorizontalList
        {...allowOverflow}
        {...snapping}
        {...(isReadOnly && scrollByKeys)}
        data={data}
        keyExtractor={(item, index) => customKeyExtractor?.(item) ?? `${index}`}
        renderItem={renderItem}
        testID="carousel-flatlist"
      />
    </View>
  );
}
