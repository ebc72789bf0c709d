import { ChevronDown, ChevronUp, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Markdown } from './Markdown';

type Props = {
  title: string;
  text: string;
  viewStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  analyticsElement?: string;
  testID?: string;
};

/** A title that shows and hides what it stands for. */
export function AccordionItem({
  title,
  text,
  viewStyle,
  accessibilityLabel,
  analyticsElement,
  testID,
}: Props) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={[styles.box, viewStyle]} testID={testID}>
      <PressableWithAnalytics
        accessibilityLabel={accessibilityLabel}
        analyticsElement={analyticsElement}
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
  box: {
    borderWidth: 1,
    borderColor: colors.grey20,
    borderRadius: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingRight: spacing.s,
    minHeight: spacing['3xl'],
  },
  title: { flexShrink: 1, paddingRight: spacing.s },
}));
