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
  /** With a tile width, items may leave but none can join: a new list needs a new `key`. */
  items: readonly Item[];
  initiallyRemovedItems?: readonly Item[];
  renderItem: ListRenderItem<CarouselItem<Item>>;
  styles?: StyleProp<ViewStyle>;
  tileWidth?: number;
  peekWidth?: number;
};

const idOf = ({ id }: Identified) => id;

/** A carousel in which the place of an item that leaves shrinks away. */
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

  function noteEnd({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    // In a browser the list is wider than the window, and rests on fractions of a point.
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
      onScroll={({ nativeEvent }) => noteEnd(nativeEvent)}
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

/** Everything that has ever left the list, even if it has come back since. */
function useRemovedIds(items: readonly Identified[], initiallyRemoved: readonly Identified[]) {
  const [previous, setPrevious] = useState(items);
  const [removed, setRemoved] = useState(initiallyRemoved.map(idOf));

  if (items !== previous) {
    const leavers = previous.map(idOf).filter((id) => !items.some((item) => item.id === id));
    if (leavers.length > 0) setRemoved([...removed, ...leavers]);
    setPrevious(items);
  }
  return removed;
}
