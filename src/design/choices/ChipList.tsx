import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Chip } from './Chip';
import { moveByArrows, tabStop } from './moveByArrows';
import { orFirst } from './orFirst';

type ChipItem = { label: string; analyticsElement?: string };

type Props<Item extends ChipItem> = {
  /** Accessibility label of the group, which says what is being chosen. */
  accessibilityLabel: string;
  items?: readonly Item[];
  /** Index of the initially selected chip. */
  initialIndex?: number;
  onPress: (index: number) => void;
  accessibilityLabelGenerator?: (item: Item) => string;
  style?: StyleProp<ViewStyle>;
  /** Applies to the scrolled content. `style` applies to the scroll view itself. */
  contentStyle?: StyleProp<ViewStyle>;
  chipStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders a row of chips, of which one is selected. The row scrolls sideways. */
export function ChipList<Item extends ChipItem>({
  accessibilityLabel,
  items,
  initialIndex = 0,
  onPress,
  accessibilityLabelGenerator = ({ label }) => label,
  style,
  contentStyle,
  chipStyle,
  testID = 'chips-list',
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const [chosen, choose] = useState(initialIndex);

  if (items?.length === 0) return null;
  const selected = orFirst(chosen, items ?? []);
  return (
    <ScrollView
      {...moveByArrows}
      accessibilityRole="radiogroup"
      aria-label={accessibilityLabel}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.chips, contentStyle]}
      style={[styles.row, style]}
      testID={testID}
    >
      {items?.map((item, index) => (
        <Chip
          key={item.label}
          {...tabStop(index === selected)}
          accessibilityLabel={accessibilityLabelGenerator(item)}
          accessibilityRole="radio"
          analyticsElement={item.analyticsElement}
          chipStyle={chipStyle}
          isSelected={index === selected}
          label={item.label}
          onPress={() => {
            onPress(index);
            choose(index);
          }}
          testID={`chip-${item.label}`}
        />
      ))}
    </ScrollView>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexGrow: 0 },
  chips: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.m },
}));
