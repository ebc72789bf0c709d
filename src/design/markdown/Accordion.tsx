import { ChevronDown, ChevronUp, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Markdown } from './Markdown';

type AccordionProps = {
  title?: string;
  items: readonly { uid: string; title: string; text: string }[];
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders frequently asked questions. A press on a question shows or hides its answer. */
export function Accordion({ title, items, viewStyle, testID }: AccordionProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[title && [styles.frame, styles.aroundItems], viewStyle]} testID={testID}>
      {isNotEmpty(title) && (
        <Text type="body1" accessibilityRole="header" aria-level={2} style={styles.heading}>
          {title}
        </Text>
      )}
      {items.map(({ uid, ...item }, index) => {
        const name = `FAQ item ${index + 1} of ${items.length}`;
        return (
          <AccordionItem
            key={uid}
            {...item}
            accessibilityLabel={`${item.title}, ${name}`}
            analyticsElement={name}
            viewStyle={styles.item}
          />
        );
      })}
    </View>
  );
}

type ItemProps = {
  title: string;
  text: string;
  viewStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  analyticsElement?: string;
  testID?: string;
};

/** Renders a title that shows and hides the text below it. */
export function AccordionItem({ title, text, viewStyle, testID, ...pressable }: ItemProps) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={[styles.frame, viewStyle]} testID={testID}>
      <PressableWithAnalytics
        {...pressable}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text type="body1" style={styles.title}>
          {title}
        </Text>
        <ThemedIcon
          Icon={isOpen ? ChevronUp : ChevronDown}
          size={16}
          testID={`accordion-pressable-${isOpen ? 'up' : 'down'}-chevron`}
        />
      </PressableWithAnalytics>
      {isOpen && (
        <Markdown additionalStyles={textVariants.body2} testID="action-tile-md-body">
          {text}
        </Markdown>
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  frame: {
    borderWidth: 1,
    borderColor: colors.grey20,
    borderRadius: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  // No padding is needed at the bottom, because the last item already has a margin.
  aroundItems: { paddingBottom: 0 },
  heading: { marginBottom: spacing.sl },
  item: { marginBottom: spacing.m },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingRight: spacing.s,
    minHeight: spacing['3xl'],
  },
  title: { flexShrink: 1, paddingRight: spacing.s },
}));
