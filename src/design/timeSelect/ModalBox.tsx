import { components } from 'config/copy/components';
import { Button } from 'design/buttons';
import { DialogView, setAccessibilityFocus } from 'design/focus';
import { ScreenModal } from 'design/focus/ScreenModal';
import { HeaderButton } from 'design/frames/HeaderButton';
import { Cross } from 'design/icons';
import { Pressable, touchArea } from 'design/press/Pressable';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyText } from './BodyText';
import { NumberSelector } from './NumberSelector';
import { DisplayModes, type Time } from './time';

export type ModalBoxProps = {
  time: Time;
  possibleHours: readonly number[];
  possibleMinutes: readonly number[];
  displayMode: DisplayModes;
  modalText: { header: string; button: string };
  /** Called without a time if the customer dismisses the modal. */
  onFinished(time?: Time): void;
};

const { timeSelect: texts, modalHeader } = components;

/** Stores the value at which a wheel last stopped, and the value that it shows while it turns. */
function useWheel(initial: number) {
  const [value, setValue] = useState(initial);
  const [shown, setShown] = useState(initial);
  function onChange(next: number) {
    setValue(next);
    setShown(next);
  }
  return { shown, wheel: { value, onChange, onTurn: setShown } };
}

/** Renders a modal with two wheels. The selected time only applies after a confirmation. */
export function ModalBox({
  time,
  possibleHours,
  possibleMinutes,
  displayMode,
  modalText,
  onFinished,
}: ModalBoxProps) {
  const styles = useThemedStyles(createStyles);
  const { shown: hour, wheel: hours } = useWheel(time.hour);
  const { shown: minute, wheel: minutes } = useWheel(time.minute);
  const isDuration = displayMode === DisplayModes.duration;
  const dismiss = () => onFinished();

  // Focus the wheel at once instead of after the fade. Without the focus, Escape would reach the
  // screen underneath.
  const hourWheel = useRef<View>(null);
  useEffect(() => setAccessibilityFocus(hourWheel), []);

  return (
    <ScreenModal
      transparent
      animationType="fade"
      aria-label={modalText.header}
      onRequestClose={dismiss}
    >
      <DialogView onEscape={dismiss} onAccessibilityEscape={dismiss} style={styles.screen}>
        <Pressable
          {...touchArea}
          aria-hidden
          onPress={dismiss}
          style={styles.backdrop}
          testID="time-select-backdrop"
        />
        <View style={styles.above} />
        <ScrollView alwaysBounceVertical={false} style={styles.panel}>
          <View style={styles.header}>
            <BodyText accessibilityRole="header" aria-level={2} bold center>
              {modalText.header}
            </BodyText>
            <HeaderButton
              side="right"
              Icon={Cross}
              iconTestID="time-select-close-icon"
              accessibilityLabel={modalHeader.closeButton.accessibilityLabel}
              analyticsElement={elements.back}
              onPress={dismiss}
              testID="time-select-close"
            />
          </View>
          <View style={styles.wheels}>
            <NumberSelector
              {...hours}
              ref={hourWheel}
              values={possibleHours}
              units={texts.hour}
              padSingleDigits
            />
            <BodyText aria-hidden maxFontSizeMultiplier={1.2} style={isDuration && styles.unit}>
              {isDuration ? texts.unitFor(hour, texts.hour) : ':'}
            </BodyText>
            <NumberSelector
              {...minutes}
              values={possibleMinutes}
              units={texts.minute}
              padSingleDigits
            />
            {isDuration && (
              <BodyText aria-hidden maxFontSizeMultiplier={1.2} style={styles.unit}>
                {texts.unitFor(minute, texts.shortMinute)}
              </BodyText>
            )}
          </View>
          <View style={styles.footer}>
            <Button
              text={modalText.button}
              disabled={isDuration && hour === 0 && minute === 0}
              analyticsElement={elements.setTime}
              onPress={() => onFinished({ hour, minute })}
              testID="time-select-confirm"
            />
          </View>
        </ScrollView>
      </DialogView>
    </ScreenModal>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  screen: { flex: 1, paddingBottom: spacing.m },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.translucentDark },
  // Shrinks if the window is short. The panel only scrolls if that is not enough.
  above: { height: '25%', flexShrink: 1, pointerEvents: 'none' },
  panel: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: '100%',
    marginHorizontal: '5%',
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.mainBackground,
  },
  header: {
    justifyContent: 'center',
    paddingVertical: spacing.m,
    paddingHorizontal: spacing['3xl'],
  },
  wheels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  // Leaves room for the plural of the unit, so that the wheels do not shift when the number changes
  // from 1 to 2.
  unit: { minWidth: 52 },
  footer: { padding: spacing.s },
}));
