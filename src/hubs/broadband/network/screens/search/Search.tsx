import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { ChipList } from 'design/choices';
import { usePullToRefresh } from 'design/frames';
import { tabInOrder } from 'design/lists';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { type ReactElement, useId, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type { ChipItem } from './deviceFilters';
import { SearchInput } from './SearchInput';

type Props<Item> = {
  items: readonly Item[];
  search(text: string, item: Item): boolean;
  filterConfig?: {
    filter(chip: ChipItem, item: Item): boolean;
    filterChipItems: readonly ChipItem[];
    /** What screen readers say of a chip. */
    describeChip?(chip: ChipItem): string;
  };
  sort?(items: readonly Item[]): readonly Item[];
  renderItem(item: Item, index: number): ReactElement;
  /** Shown when there are items, and none of them matches. */
  emptyItem?(text: string): ReactElement;
  placeholder: string;
  onRefreshPull?(): unknown;
  analyticsSection?: string;
};

/** Finds one item among many, by a text and by a chip. It fills its place and scrolls by itself. */
export function Search<Item>({
  items,
  search,
  filterConfig,
  sort,
  renderItem,
  emptyItem,
  placeholder,
  onRefreshPull,
  analyticsSection = 'search',
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const { refreshControl } = usePullToRefresh(onRefreshPull);
  const listId = useId();
  const list = useRef<FlashListRef<Item>>(null);
  const [text, setText] = useState('');
  const [chosenLabel, choose] = useState<string>();

  const { filter, filterChipItems: chips = [], describeChip } = filterConfig ?? {};
  // Chips come and go with the items: the choice stays with its label, or else falls to the first.
  const chipIndex = Math.max(
    0,
    chips.findIndex(({ label }) => label === chosenLabel),
  );
  const chip = chips[chipIndex];

  const sorted = useMemo(() => sort?.(items) ?? items, [items, sort]);
  const shown = useMemo(
    () => sorted.filter((item) => (!chip || filter?.(chip, item)) && search(text, item)),
    [sorted, chip, filter, search, text],
  );

  // A new result is read from its beginning.
  const fromTheTop =
    <Value,>(change: (value: Value) => void) =>
    (value: Value) => {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      change(value);
    };

  return (
    <Section name={analyticsSection}>
      <View style={styles.controls}>
        <SearchInput text={text} onChangeText={fromTheTop(setText)} placeholder={placeholder} />
        <ChipList
          key={chips.map(({ label }) => label).join()}
          items={chips}
          initialIndex={chipIndex}
          onPress={fromTheTop((index: number) => choose(chips[index]?.label))}
          accessibilityLabelGenerator={describeChip}
        />
      </View>
      <FlashList
        ref={list}
        data={shown}
        renderItem={({ item, index }) => (
          <View {...tabInOrder(listId, index)}>{renderItem(item, index)}</View>
        )}
        ListEmptyComponent={items.length > 0 ? emptyItem?.(text) : undefined}
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}
        contentContainerStyle={styles.list}
        testID="search-output"
      />
    </Section>
  );
}

const createStyles = themed(({ screens, spacing }) => ({
  controls: {
    gap: spacing.m,
    marginHorizontal: screens.marginHorizontal,
    marginTop: screens.marginTop,
    marginBottom: spacing.s,
  },
  list: { paddingHorizontal: screens.marginHorizontal, paddingVertical: spacing.s },
}));
