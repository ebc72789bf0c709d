import { ChipList } from 'design/choices';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { type ReactElement, useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { ChipItem } from './deviceFilters';
import { SearchInput } from './SearchInput';
import { type Rows, SearchOutput } from './SearchOutput';

type Props<Item> = Rows<Item> & {
  items: readonly Item[];
  search(text: string, item: Item): boolean;
  filterConfig?: {
    filter(chip: ChipItem, item: Item): boolean;
    filterChipItems: readonly ChipItem[];
    /** What screen readers say of a chip. */
    describeChip?(chip: ChipItem): string;
  };
  sort?(items: readonly Item[]): readonly Item[];
  /** Shown when there are items, and none of them matches. */
  emptyItem?(text: string): ReactElement;
  placeholder: string;
  analyticsSection?: string;
};

/** Finds one item among many, by a text and by a chip. It fills its place and scrolls by itself. */
export function Search<Item>(props: Props<Item>) {
  const { items, sort, filterConfig, placeholder, analyticsSection = 'search' } = props;
  const styles = useThemedStyles(createStyles);
  const [text, setText] = useState('');
  const [chosenLabel, choose] = useState<string>();

  // Chips come and go with the items: the choice stays with its label, or else falls to the first.
  const chips = filterConfig?.filterChipItems ?? [];
  const labels = chips.map(({ label }) => label);
  const chipIndex = Math.max(0, labels.indexOf(chosenLabel ?? ''));

  // The text box and the chips answer first. The list follows, and skips what is outdated already.
  const soughtText = useDeferredValue(text);
  const soughtChip = useDeferredValue(chips[chipIndex]);
  const sorted = useMemo(() => sort?.(items) ?? items, [items, sort]);
  const output = useMemo(
    () => drawOutput({ ...props, items: sorted }, soughtText, soughtChip),
    [props, sorted, soughtText, soughtChip],
  );

  return (
    <Section name={analyticsSection}>
      <View style={styles.controls}>
        <SearchInput text={text} onChangeText={setText} placeholder={placeholder} />
        <ChipList
          key={labels.join()}
          items={chips}
          initialIndex={chipIndex}
          onPress={(index) => choose(labels[index])}
          accessibilityLabelGenerator={filterConfig?.describeChip}
        />
      </View>
      {output}
    </Section>
  );
}

function drawOutput<Item>(props: Props<Item>, text: string, chip?: ChipItem) {
  const { items, search, filterConfig, emptyItem, ...rows } = props;
  const hasChip = (item: Item) => !chip || !filterConfig || filterConfig.filter(chip, item);
  return (
    <SearchOutput
      {...rows}
      items={items.filter((item) => hasChip(item) && search(text, item))}
      question={`${chip?.label} ${text}`}
      empty={items.length > 0 ? emptyItem?.(text) : undefined}
    />
  );
}

const createStyles = themed(({ screens, spacing }) => ({
  controls: {
    gap: spacing.m,
    marginHorizontal: screens.marginHorizontal,
    marginTop: screens.marginTop,
    marginBottom: spacing.s,
  },
}));
