import { mobile } from 'config/copy/mobile';
import { ACCESSIBILITY_FOCUS_DELAY_TIME, setAccessibilityFocus } from 'design/focus';
import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import { noFocusRing } from 'design/focus/noFocusRing';
import { PlusInCircle } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useRef } from 'react';
import { View } from 'react-native';
import { MinusInCircle } from '../../shared/icons';
import { StepperButton } from './StepperButton';

const labels = mobile.stashpotRollData.stepper;

type Props = { values: readonly string[]; value: string; onChange(value: string): void };

/** Steps through the amounts that the gateway offers. */
export function StashpotStepper({ values, value, onChange }: Props) {
  const styles = useThemedStyles(createStyles);
  const field = useRef<View>(null);
  const index = values.indexOf(value);
  const [less = '', more = ''] = [values[index - 1], values[index + 1]];

  async function step(next: string) {
    onChange(next);
    if (await isScreenReaderOn()) {
      setTimeout(() => setAccessibilityFocus(field), ACCESSIBILITY_FOCUS_DELAY_TIME);
    } else if (next === values[0] || next === values.at(-1)) {
      // In browsers, a button loses the focus when it becomes disabled. Keyboard users would then
      // be outside the sheet.
      setAccessibilityFocus(field);
    }
  }

  return (
    <View style={styles.row}>
      <StepperButton
        Icon={MinusInCircle}
        label={labels.decrementButtonAccessibilityLabel(value, less, !less)}
        onPress={less ? () => step(less) : undefined}
        testID="decrement-button"
      />
      <View ref={field} accessible aria-live="polite" style={[styles.field, noFocusRing]}>
        <Text type="heading3" center style={styles.value} testID="stepper-input">
          {value}
        </Text>
      </View>
      <StepperButton
        Icon={PlusInCircle}
        label={labels.incrementButtonAccessibilityLabel(value, more, !more)}
        onPress={more ? () => step(more) : undefined}
        testID="increment-button"
      />
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  field: { minWidth: spacing['6xl'] },
  value: { color: colors.mainForeground },
}));
