import { LinearGradient } from 'design/gradient';
import {
  PressableWithAnalytics,
  type PressableWithAnalyticsProps,
  useCooldown,
} from 'design/press';
import { CSMaskWrapper, Text } from 'design/text';
import { gradients, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createButtonStyles } from './createButtonStyles';

export type ButtonType = 'primary' | 'secondary' | 'plain' | 'basic' | 'danger' | 'link';

export type ButtonProps = Pick<
  PressableWithAnalyticsProps,
  | 'accessible'
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'analyticsElement'
  | 'analyticsPosition'
  | 'ref'
  | 'role'
  | 'tabIndex'
  | 'testID'
> & {
  text: string;
  onPress: () => void;
  type?: ButtonType;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  preTextComponent?: ReactNode;
  postTextComponent?: ReactNode;
  /** Ignores further presses for this many milliseconds after a press. */
  debounceTimer?: number;
  /** Keeps the button out of session recordings. */
  isPII?: boolean;
};

export function Button({
  text,
  onPress,
  type = 'primary',
  disabled = false,
  containerStyle,
  buttonStyle,
  preTextComponent,
  postTextComponent,
  debounceTimer,
  accessibilityRole = 'button',
  accessibilityState,
  isPII = false,
  ...pressable
}: ButtonProps) {
  const styles = useThemedStyles(createButtonStyles);
  const { isCoolingDown, startCooldown } = useCooldown(debounceTimer);
  const variant = disabled ? (`${type}Disabled` as const) : type;

  const press = () => {
    startCooldown();
    onPress();
  };

  const bodyStyle = [styles[`${variant}Button`], buttonStyle];
  const content = (
    <>
      {preTextComponent}
      <Text style={styles[`${variant}ButtonText`]}>{text}</Text>
      {postTextComponent}
    </>
  );

  return (
    <CSMaskWrapper isPII={isPII}>
      <PressableWithAnalytics
        {...pressable}
        accessibilityRole={accessibilityRole}
        accessibilityState={{ ...accessibilityState, disabled }}
        disabled={disabled}
        // During the cooldown, drop the action instead of disabling the button, because a disabled
        // button would look different and lose the focus.
        onPress={isCoolingDown ? undefined : press}
        opacity={!isCoolingDown}
        style={[styles.pressable, containerStyle]}
      >
        {variant === 'primary' ? (
          <LinearGradient
            colors={gradients.primaryButton}
            locations={[0.49, 0.51]}
            style={bodyStyle}
          >
            {content}
          </LinearGradient>
        ) : (
          <View style={bodyStyle} testID={`${variant}-button`}>
            {content}
          </View>
        )}
      </PressableWithAnalytics>
    </CSMaskWrapper>
  );
}
