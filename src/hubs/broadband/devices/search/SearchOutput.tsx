import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { usePullToRefresh } from 'design/frames';
import { rowsInOrder } from 'design/lists';
import { themed, useThemedStyles } from 'design/theme';
import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';

export type Rows<Item> = {
  renderItem(item: Item, index: number): ReactElement;
  /** With keys, rows that still match are moved and not remounted. */
  keyExtractor?(item: Item): string;
  onRefreshPull?(): unknown;
};

type Props<Item> = Rows<Item> & {
  items: readonly Item[];
  /** Identifies the search. The list scrolls to the top when this changes. */
  searchKey: string;
  /** Scrolls with the items. */
  header?: ReactElement;
  empty?: ReactElement;
};

export function SearchOutput<Item>({
  items,
  searchKey,
  header,
  empty,
  renderItem,
  keyExtractor,
  onRefreshPull,
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const { refreshControl } = usePullToRefresh(onRefreshPull);
  const list = useRef<FlashListRef<Item>>(null);
  const renderRow = useCallback<ListRenderItem<Item>>(
    ({ item, index }) => renderItem(item, index),
    [renderItem],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: The effect must run whenever the search changes.
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [searchKey]);

  return (
    <FlashList
      {...rowsInOrder}
      ref={list}
      data={items}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      // In pixels. Each typed character rerenders all mounted rows, so mount only as many outside
      // the visible area as fast scrolling needs.
      drawDistance={300}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      refreshControl={refreshControl}
      contentContainerStyle={styles.list}
      testID="search-output"
    />
  );
}

const createStyles = themed(({ screens, spacing }) => ({
  list: { paddingHorizontal: screens.marginHorizontal, paddingVertical: spacing.s },
}));
