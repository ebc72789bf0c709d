import { BasicCarousel, type CarouselItem } from 'design/lists';
import { useWindowSize } from 'design/theme';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type {
  FlatList,
  ListRenderItem,
  NativeScrollEvent,
  StyleProp,
  ViewStyle,
} from 'react-native';
import { DeletedTile } from './DeletedTile';

type Identified = { id: string };

type Props<Item> = {
  /**
   * If `tileWidth` is set, items can be removed but not added. To show new items, change the `key`.
   */
  items: readonly Item[];
  initiallyRemovedItems?: readonly Item[];
  renderItem: ListRenderItem<CarouselItem<Item>>;
  styles?: StyleProp<ViewStyle>;
  tileWidth?: number;
  peekWidth?: number;
};

const idOf = ({ id }: Identified) => id;

/** Renders a carousel. If `tileWidth` is set, the gap of a removed item shrinks away. */
export function DismissibleCarousel<Item extends Identified>({
  items,
  initiallyRemovedItems = [],
  renderItem,
  styles,
  tileWidth = 0,
  peekWidth = 0,
}: Props<Item>) {
  const { width: windowWidth } = useWindowSize();
  const list = useRef<FlatList<CarouselItem<Item>>>(null);
  const isAtEnd = useRef(false);
  const removed = useRemovedIds(items, initiallyRemovedItems);
  const [firstItems] = useState(items);
  const places = tileWidth
    ? firstItems.map((first) => items.find(({ id }) => id === first.id) ?? first)
    : items;

  function updateIsAtEnd({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    // In browsers, the list is wider than the window, and its scroll position can be a fraction.
    const seen = contentOffset.x + Math.max(windowWidth, layoutMeasurement.width);
    isAtEnd.current = Math.ceil(seen) >= contentSize.width;
  }

  const showLast = useEffectEvent(() => {
    const index = Math.min(items.length, places.length) - 1;
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
  });
  useEffect(() => {
    if (removed.length === 0 || !isAtEnd.current) return;
    const nextTurn = setTimeout(showLast);
    return () => clearTimeout(nextTurn);
  }, [removed]);

  return (
    <BasicCarousel
      {...{ styles, tileWidth, peekWidth }}
      items={places}
      customKeyExtractor={idOf}
      flatListRef={list}
      onScroll={({ nativeEvent }) => updateIsAtEnd(nativeEvent)}
      onEndReached={() => {
        isAtEnd.current = true;
      }}
      renderItem={(cell) =>
        removed.includes(cell.item.id) ? (
          <DeletedTile tileWidth={tileWidth - peekWidth} />
        ) : (
          renderItem(cell)
        )
      }
    />
  );
}

/** Returns the ids of all items that were ever removed, even if they have been added again. */
function useRemovedIds(items: readonly Identified[], initiallyRemoved: readonly Identified[]) {
  const [previous, setPrevious] = useState(items);
  const [removed, setRemoved] = useState(initiallyRemoved.map(idOf));

  if (items !== previous) {
    const newlyRemoved = previous.map(idOf).filter((id) => !items.some((item) => item.id === id));
    if (newlyRemoved.length > 0) setRemoved([...removed, ...newlyRemoved]);
    setPrevious(items);
  }
  return removed;
}
