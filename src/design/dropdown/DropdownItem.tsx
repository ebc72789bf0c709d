import { ThemedIcon, Tick } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import type { Ref } from 'react';
import { View } from 'react-native';
import { inBrowser } from './inBrowser';

export type DropdownChoice = { text: string; value?: string | number; analyticsElement?: string };

type Props = Omit<DropdownChoice, 'value'> & {
  isSelected: boolean;
  /** If missing, the row is disabled. */
  onPress?: () => void;
  isDropdownPII?: boolean;
  testID: string;
  ref?: Ref<View>;
};

export function DropdownItem({
  text,
  isSelected,
  onPress,
  analyticsElement = elements.dropdownItem,
  isDropdownPII,
  testID,
  ref,
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics
      {...inBrowser.item}
      ref={ref}
      accessibilityState={{ selected: isSelected, disabled: !onPress }}
      disabled={!onPress}
      analyticsElement={analyticsElement}
      isTestIDPII={isDropdownPII}
      onPress={onPress}
      underlayColor={colors.grey5}
      style={styles.row}
      testID={`${testID}-${text}`}
    >
      <View style={styles.slot}>
        {isSelected && <ThemedIcon Icon={Tick} size={16} state={onPress ? 'blue' : 'disabled'} />}
      </View>
      <Text
        type="body2"
        numberOfLines={1}
        isPII={isDropdownPII}
        style={[styles.text, !onPress && styles.inert]}
      >
        {text}
      </Text>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ accessibility, borders, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: accessibility.touchableArea.minHeight,
    borderRadius: borders.borderRadius.regular,
  },
  slot: { width: spacing.xl, alignItems: 'center' },
  text: { flexShrink: 1 },
  inert: { color: colors.disabled },
}));
