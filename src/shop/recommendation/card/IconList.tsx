import { type IconDrawing, ThemedIcon, Tick } from 'design/icons';
import type { MarkdownProps } from 'design/markdown/Markdown';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  items: ReactNode;
  icon?: IconDrawing;
  iconSize?: number;
  textStyle?: TextVariant;
  containerStyle?: StyleProp<ViewStyle>;
};

function IconList({
  items,
  icon = Tick,
  iconSize = 20,
  textStyle = 'legal',
  containerStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[containerStyle, styles.row]}>
      <ThemedIcon Icon={icon} size={iconSize} viewStyle={styles.icon} testID="list-icon" />
      <Text type={textStyle} style={styles.text} testID="list-item">
        {items}
      </Text>
    </View>
  );
}

/** Renders the items of a Markdown list with ticks as bullets. */
export const TickListMarkdownRules: MarkdownProps['rules'] = {
  list_item: (node, content) => <IconList key={node.key} items={content} />,
};

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  icon: { marginTop: spacing.xxs },
  text: { flex: 1 },
}));
