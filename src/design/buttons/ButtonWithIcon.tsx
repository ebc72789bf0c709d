import { type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

type Props = Pick<
  PressableWithAnalyticsProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'analyticsElement'
  | 'onPress'
  | 'underlayColor'
> & {
  text: string;
  testID: string;
  leadingIcon?: IconDrawing;
  trailingIcon?: IconDrawing;
  iconState?: IconState;
  /** The size of the leading icon. The trailing icon is always 24. */
  iconSize?: number;
  leadingStyle?: StyleProp<ViewStyle>;
  trailingStyle?: StyleProp<ViewStyle>;
  textType?: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

/** Renders a light button for actions within a page: a label with an optional icon on each side. */
export function ButtonWithIcon({
  text,
  testID,
  leadingIcon,
  trailingIcon,
  iconState = 'iconPrimary',
  iconSize = 24,
  leadingStyle,
  trailingStyle,
  textType = 'secondaryButton',
  textStyle,
  containerStyle,
  disabled = false,
  accessibilityRole = 'button',
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles);
  const icon = { state: iconState, testID: `${testID}-pressable-icon` };
  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={12}
      opacity
      style={[styles.row, containerStyle]}
      testID={`${testID}-pressable`}
    >
      {leadingIcon && (
        <View style={leadingStyle}>
          <ThemedIcon Icon={leadingIcon} size={iconSize} {...icon} />
        </View>
      )}
      <Text type={textType} style={[styles.text, textStyle]}>
        {text}
      </Text>
      {trailingIcon && (
        <ThemedIcon Icon={trailingIcon} size={24} viewStyle={trailingStyle} {...icon} />
      )}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, minWidth: 0 },
}));
