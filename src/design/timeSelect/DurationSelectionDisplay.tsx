import { components } from 'config/copy/components';
import { pauseDevice } from 'config/copy/homeWifi/pause';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type AccessibilityState, View } from 'react-native';
import { BodyText } from './BodyText';
import type { DisplayProps } from './TimeSelectionDisplay';
import { twoDigits } from './time';

export type DurationDisplayProps = DisplayProps & {
  /** Disables the button and hides the error. */
  isDisabled?: boolean;
  accessibilityState?: AccessibilityState;
};

const texts = components.timeSelect;

/** Renders a duration, such as "01 hour 05 minutes", with a button to change it. */
export function DurationSelectionDisplay({
  time,
  isDisabled = false,
  isError = false,
  accessibilityState = { disabled: isDisabled },
  testID,
  ...button
}: DurationDisplayProps) {
  const styles = useThemedStyles(createStyles);
  const showsError = isError && !isDisabled;
  const greyed = isDisabled && styles.disabled;

  return (
    <View testID={testID}>
      <View aria-disabled={isDisabled} style={[styles.box, showsError && styles.boxInError]}>
        <View style={styles.amounts}>
          {(['hour', 'minute'] as const).map((unit) => (
            <View key={unit} style={styles.amount}>
              <BodyText style={greyed}>{twoDigits(time[unit])}</BodyText>
              <Text type="body2" style={greyed}>
                {texts.unitFor(time[unit], texts[unit])}
              </Text>
            </View>
          ))}
        </View>
        <PressableWithAnalytics
          {...button}
          accessibilityRole="button"
          accessibilityState={accessibilityState}
          disabled={isDisabled}
          opacity
          style={styles.button}
          testID={`${testID}-button`}
        >
          <BodyText style={[styles.active, greyed, showsError && styles.negative]}>
            {pauseDevice.customTimeCTAText}
          </BodyText>
        </PressableWithAnalytics>
      </View>
      {showsError && (
        <Text type="body2" accessibilityRole="alert" style={[styles.error, styles.negative]}>
          {pauseDevice.customTimeErrorText}
        </Text>
      )}
    </View>
  );
}

const createStyles = themed(({ accessibility, borders, colors, spacing }) => ({
  box: {
    ...borders.default,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.xs,
    paddingLeft: spacing.m,
    borderColor: colors.grey20,
  },
  boxInError: { borderColor: colors.negative },
  amounts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.xs },
  button: { ...accessibility.touchableArea, paddingHorizontal: spacing.m },
  error: { marginTop: spacing.s },
  active: { color: colors.blue },
  disabled: { color: colors.disabled },
  negative: { color: colors.negative },
}));
