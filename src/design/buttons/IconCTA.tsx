import { type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = Pick<
  PressableWithAnalyticsProps,
  | 'onPress'
  | 'style'
  | 'accessibilityRole'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'importantForAccessibility'
  | 'analyticsElement'
  | 'testID'
> & {
  icon: IconDrawing;
  size?: number;
  state?: IconState;
  viewStyle?: StyleProp<ViewStyle>;
};

/** Renders an icon button, such as the cross that closes a modal. */
export function IconCTA({
  icon,
  size = 24,
  state,
  viewStyle,
  accessibilityRole = 'button',
  importantForAccessibility = 'yes',
  ...pressable
}: Props) {
  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityRole={accessibilityRole}
      importantForAccessibility={importantForAccessibility}
      hitSlop={12}
      opacity
    >
      <ThemedIcon Icon={icon} size={size} state={state} viewStyle={viewStyle} />
    </PressableWithAnalytics>
  );
}
