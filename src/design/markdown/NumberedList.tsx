import type { RenderRules } from '@ronradtke/react-native-markdown-display';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & {
  items: readonly ReactNode[];
  rowStyle?: StyleProp<ViewStyle>;
  numberType?: TextVariant;
  numberStyle?: StyleProp<TextStyle>;
};

/**
 * Renders numbered steps. The text of all steps is aligned, however many digits the numbers have.
 */
export function NumberedList({
  items,
  rowStyle,
  numberType = 'body2',
  numberStyle,
  ...view
}: Props) {
  const styles = useThemedStyles(createStyles);
  const [minWidth, setMinWidth] = useState(0);
  const widestLabel = `${'0'.repeat(String(items.length).length)}.`;

  return (
    <View {...view}>
      <Text
        aria-hidden
        type={numberType}
        style={[numberStyle, styles.yardstick]}
        onLayout={({ nativeEvent }) => setMinWidth(Math.ceil(nativeEvent.layout.width))}
      >
        {widestLabel}
      </Text>
      <View role="list">
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is identified by its number
          <View key={index} role="listitem" style={[styles.row, rowStyle]}>
            <Text type={numberType} style={[numberStyle, { minWidth }]}>
              {index + 1}.
            </Text>
            <View style={styles.item}>{item}</View>
          </View>
        ))}
      </View>
    </View>
  );
}

/** Markdown rules that render each ordered list as a `NumberedList`, always starting at 1. */
export const NumberedListMarkdownRules: RenderRules = {
  ordered_list: (node, items) => <NumberedList key={node.key} items={items} />,
  list_item: (_node, content) => content,
};

const createStyles = themed(({ spacing }) => ({
  yardstick: { position: 'absolute', opacity: 0 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s, marginBottom: spacing.s },
  item: { flex: 1 },
}));
