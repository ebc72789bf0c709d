import { ChevronDown, ChevronUp, ThemedIcon } from 'design/icons';
import { FieldOutline } from 'design/inputs/FieldOutline';
import { FieldTitle } from 'design/inputs/FieldTitle';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import {
  type Frame,
  measureInApp,
  themed,
  useTheme,
  useThemedStyles,
  useWindowSize,
} from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { isNotEmpty } from 'helpers/values';
import { useLayoutEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { inBrowser } from './inBrowser';

type Props = {
  selectedText: string;
  /** True while the list is open. */
  focused: boolean;
  label?: string;
  showLabel: boolean;
  onPress: () => void;
  setButtonLocation: (frame: Frame) => void;
  disabled?: boolean;
  error?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  analyticsElement?: string;
  isDropdownPII?: boolean;
  testID: string;
};

/** Renders the field of a dropdown in the style of a text field. */
export function DropdownPicker({
  selectedText,
  focused,
  label,
  showLabel,
  setButtonLocation,
  disabled = false,
  error = false,
  analyticsElement = elements.dropdownPicker,
  isDropdownPII,
  testID,
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { largeFontScale } = useTheme().typography.threshold;
  const { width, height } = useWindowSize();
  const frame = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the field moves if the window size changes
  useLayoutEffect(() => {
    if (focused) measureInApp(frame.current, setButtonLocation);
  }, [focused, setButtonLocation, width, height]);

  return (
    <PressableWithAnalytics
      {...pressable}
      {...inBrowser.field}
      {...(pressable.accessibilityLabel ? inBrowser.namedField : undefined)}
      accessibilityState={{ disabled, expanded: focused }}
      disabled={disabled}
      analyticsElement={analyticsElement}
      testID={`${testID}-pressable`}
    >
      {isNotEmpty(label) && (
        // Reserves the label's space while it is hidden, so that the form does not jump.
        <View aria-hidden={!showLabel} style={[styles.label, !showLabel && styles.unseen]}>
          <FieldTitle title={label} isInError={error} />
        </View>
      )}
      <View ref={frame} collapsable={false} style={[styles.box, disabled && styles.disabled]}>
        <Text
          type="body1"
          maxFontSizeMultiplier={largeFontScale}
          numberOfLines={1}
          isPII={isDropdownPII}
          style={styles.text}
        >
          {selectedText}
        </Text>
        <ThemedIcon Icon={focused ? ChevronUp : ChevronDown} size={24} />
        <FieldOutline isFocused={focused} isInError={error} />
      </View>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing, textVariants }) => ({
  label: { zIndex: 1 },
  unseen: { opacity: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
    minHeight: textVariants.body1.lineHeight + 2 * spacing.m,
    padding: spacing.m,
  },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1 },
}));
