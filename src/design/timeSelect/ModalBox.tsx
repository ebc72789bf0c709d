import { components } from 'config/copy/components';
import { Button } from 'design/buttons';
import { DialogView, setAccessibilityFocus } from 'design/focus';
import { HeaderButton } from 'design/frames/HeaderButton';
import { Cross } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { useEffect, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { BodyText } from './BodyText';
import { NumberSelector } from './NumberSelector';
import { DisplayModes, type Time } from './time';

export type ModalBoxProps = {
  time: Time;
  possibleHours: readonly number[];
  possibleMinutes: readonly number[];
  displayMode: DisplayModes;
  modalText: { header: string; button: string };
  /** Without a time, the box has been dismissed. */
  onFinished(time?: Time): void;
};

const { timeSelect: texts, modalHeader } = components;

/** What a wheel rests on, and what it shows, which is ahead of that while it turns. */
function useWheel(initial: number) {
  const [value, setValue] = useState(initial);
  const [shown, setShown] = useState(initial);
  function onChange(next: number) {
    setValue(next);
    setShown(next);
  }
  return { shown, wheel: { value, onChange, onTurn: setShown } };
}

/** Two wheels above the screen. What they show counts only once it is confirmed. */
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

  // Without waiting for the fade, during which Escape would reach the screen beneath.
  const hourWheel = useRef<View>(null);
  useEffect(() => setAccessibilityFocus(hourWheel), []);

  return (
    <Modal transparent animationType="fade" aria-label={modalText.header} onRequestClose={dismiss}>
      <DialogView onEscape={dismiss} onAccessibilityEscape={dismiss} style={styles.screen}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={dismiss}
          style={styles.backdrop}
          testID="time-select-backdrop"
        />
        <View style={styles.above} />
        <View style={styles.panel}>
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
        </View>
      </DialogView>
    </Modal>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  screen: { flex: 1, paddingBottom: spacing.m },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.translucentDark },
  // Gives way in a low window, so that the button stays in reach.
  above: { height: '25%', flexShrink: 1, pointerEvents: 'none' },
  panel: {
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
  // Room for the plural, or the wheels would shift as they pass 1.
  unit: { minWidth: 52 },
  footer: { padding: spacing.s },
}));
