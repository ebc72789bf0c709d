import { PressableWithAnalytics } from 'design/press';
import { labelOnPhones, VisuallyHidden } from 'design/text';
import { responsiveWidth, themed, useFontScale, useThemedStyles } from 'design/theme';
import { BodyText } from './BodyText';
import { type Time, twoDigits } from './time';

export type DisplayProps = {
  time: Time;
  onPress(): void;
  isError?: boolean;
  /** Describes what the time is for. */
  accessibilityLabel?: string;
  analyticsElement?: string;
  testID: string;
};

/** Renders a time of day in a box, such as "07:05". */
export function TimeSelectionDisplay({
  time,
  isError = false,
  accessibilityLabel = '',
  onPress,
  analyticsElement,
  testID,
}: DisplayProps) {
  const styles = useThemedStyles(createStyles);
  const text = [time.hour, time.minute].map(twoDigits).join(':');
  const minWidth = responsiveWidth(useFontScale() > 1 ? 86 : 80);
  return (
    <PressableWithAnalytics
      {...{ onPress, analyticsElement, testID }}
      accessibilityRole="button"
      aria-label={labelOnPhones(`${accessibilityLabel} ${text}`.trim())}
      opacity
      style={[styles.box, isError ? styles.boxInError : { minWidth }]}
    >
      <VisuallyHidden>{accessibilityLabel}</VisuallyHidden>
      <BodyText
        maxFontSizeMultiplier={1.2}
        center
        style={isError ? styles.timeInError : styles.time}
      >
        {text}
      </BodyText>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ accessibility, borders, colors, spacing }) => ({
  box: {
    ...borders.default,
    justifyContent: 'center',
    minHeight: accessibility.touchableArea.minHeight,
    paddingHorizontal: spacing.sm,
    borderColor: colors.buttonPrimaryBackground,
  },
  boxInError: { borderColor: colors.negativeDark },
  time: { color: colors.buttonPrimaryBackground },
  timeInError: { color: colors.negative },
}));
