import { ChipList } from 'design/choices';
import { Section } from 'design/press';
import { themed, useIsWindowShort, useThemedStyles } from 'design/theme';
import { memo } from 'helpers/memo';
import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import type { ChipItem } from '../../network/model/devices/deviceFilters';
import { SearchInput } from './SearchInput';
import { type Rows, SearchOutput } from './SearchOutput';

type Props<Item> = Rows<Item> & {
  items: readonly Item[];
  search(text: string, item: Item): boolean;
  filterConfig?: {
    /** Tells screen readers what the chips are for. */
    accessibilityLabel: string;
    filter(chip: ChipItem, item: Item): boolean;
    filterChipItems: readonly ChipItem[];
    /** Returns a chip's accessibility label. */
    describeChip?(chip: ChipItem): string;
  };
  sort?(items: readonly Item[]): readonly Item[];
  /** Rendered if there are items, but none of them matches. */
  emptyItem?(text: string): ReactElement;
  placeholder: string;
  analyticsSection?: string;
};

/**
 * Renders a search field and filter chips above a list of matching items. Fills its parent and
 * scrolls by itself. In a short window, the field and the chips scroll with the list.
 */
export function Search<Item>({
  items,
  search,
  sort,
  filterConfig,
  emptyItem,
  placeholder,
  analyticsSection = 'search',
  ...rows
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const [text, setText] = useState('');
  const [chosenLabel, choose] = useState<string>();
  const field = useRef<TextInput>(null);
  const isWindowShort = useIsWindowShort();
  const [isShort, setIsShort] = useState(isWindowShort);
  // The field loses the focus if it moves. In phones' browsers, its keyboard makes the window short.
  useEffect(() => {
    if (!field.current?.isFocused()) setIsShort(isWindowShort);
  }, [isWindowShort]);

  // The chips depend on the items. If the selected chip disappears, the first chip is selected.
  const chips = filterConfig?.filterChipItems;
  const chip = chips?.find(({ label }) => label === chosenLabel) ?? chips?.[0];
  const hasChip = (item: Item) => !chip || filterConfig?.filter(chip, item);
  const sorted = useMemo(() => sort?.(items) ?? items, [items, sort]);

  const controls = (
    <View style={[styles.controls, !isShort && styles.margins]}>
      <SearchInput ref={field} text={text} onChangeText={setText} placeholder={placeholder} />
      {chips && chip && (
        <Chips
          accessibilityLabel={filterConfig?.accessibilityLabel ?? ''}
          chips={chips}
          chosen={chip}
          onChoose={choose}
          describe={filterConfig?.describeChip}
        />
      )}
    </View>
  );

  return (
    <Section name={analyticsSection}>
      {!isShort && controls}
      <SearchOutput
        {...rows}
        header={isShort ? controls : undefined}
        items={sorted.filter((item) => hasChip(item) && search(text, item))}
        searchKey={`${chip?.label} ${text}`}
        empty={items.length > 0 ? emptyItem?.(text) : undefined}
      />
    </Section>
  );
}

type ChipsProps = {
  accessibilityLabel: string;
  chips: readonly ChipItem[];
  chosen: ChipItem;
  onChoose(label?: string): void;
  describe?(chip: ChipItem): string;
};

// Memoised, so that typing does not render the chips again.
const Chips = memo(({ accessibilityLabel, chips, chosen, onChoose, describe }: ChipsProps) => (
  <ChipList
    accessibilityLabel={accessibilityLabel}
    key={chips.map(({ label }) => label).join()}
    items={chips}
    initialIndex={chips.indexOf(chosen)}
    onPress={(index) => onChoose(chips[index]?.label)}
    accessibilityLabelGenerator={describe}
  />
));

const createStyles = themed(({ screens, spacing }) => ({
  controls: { gap: spacing.m, marginTop: screens.marginTop, marginBottom: spacing.s },
  margins: { marginHorizontal: screens.marginHorizontal },
}));
