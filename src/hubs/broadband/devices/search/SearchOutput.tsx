import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { usePullToRefresh } from 'design/frames';
import { rowsInOrder } from 'design/lists';
import { themed, useThemedStyles } from 'design/theme';
import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';

export type Rows<Item> = {
  renderItem(item: Item, index: number): ReactElement;
  /** With it, a row that is still found is moved and not drawn again. */
  keyExtractor?(item: Item): string;
  onRefreshPull?(): unknown;
};

type Props<Item> = Rows<Item> & {
  items: readonly Item[];
  /** What the items answer. The answer to another question is read from its beginning. */
  question: string;
  empty?: ReactElement;
};

export function SearchOutput<Item>({
  items,
  question,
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: The position follows the question.
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [question]);

  return (
    <FlashList
      {...rowsInOrder}
      ref={list}
      data={items}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
      ListEmptyComponent={empty}
      // Each key draws these rows anew, so there are no more of them than quick scrolling needs.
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
