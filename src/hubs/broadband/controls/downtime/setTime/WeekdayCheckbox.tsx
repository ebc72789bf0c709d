import { downtime } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import { PressableWithAnalytics } from 'design/press';
import { labelOnPhones, Text, VisuallyHidden } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Platform } from 'react-native';

type Props = {
  day: Day;
  selected: boolean;
  onSelection(day: Day): void;
  /** Marks the day as invalid, but only while it is selected. */
  isInvalid?: boolean;
};

export function WeekdayCheckbox({ day, selected, onSelection, isInvalid = false }: Props) {
  const styles = useThemedStyles(createStyles);
  const { colors, typography } = useTheme();
  const color = isInvalid ? colors.negativeDark : colors.blue;
  // Browsers support `aria-pressed` on a button, but not `aria-selected`.
  const state =
    Platform.OS === 'web' ? { 'aria-pressed': selected } : { 'aria-selected': selected };

  return (
    <PressableWithAnalytics
      accessibilityRole="button"
      aria-label={labelOnPhones(day)}
      {...state}
      onPress={() => onSelection(day)}
      opacity
      style={[styles.box, selected && { borderColor: color }]}
    >
      <Text
        type="body2"
        maxFontSizeMultiplier={typography.threshold.largeFontScale}
        bold={selected}
        style={selected && { color }}
      >
        {downtime.shortDays[day]}
      </Text>
      <VisuallyHidden>{day}</VisuallyHidden>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ accessibility, borders, colors }) => ({
  box: {
    ...accessibility.touchableArea,
    // Slightly smaller than usual, so that the whole week fits on one line of most phones.
    minWidth: 44,
    minHeight: 44,
    flexGrow: 1,
    maxWidth: 48,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
}));
