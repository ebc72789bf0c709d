import { Alert, ThemedIcon, TickInCircle } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, type TextStyle, View } from 'react-native';

const icons = {
  success: TickInCircle,
  danger: Alert,
  warning: Alert,
  plain: undefined,
};

export type ToastType = keyof typeof icons;

export const toastTypes = Object.keys(icons) as ToastType[];

type Props = {
  type: ToastType;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  isVisible: boolean;
};

/** Renders a toast in the style of its type. Hidden toasts stay mounted outside the screen. */
export function ToastBox({ type, text, textStyle, isVisible }: Props) {
  const styles = useThemedStyles(createStyles);
  const Icon = icons[type];
  return (
    <View
      accessible
      role="alert"
      aria-live="polite"
      aria-hidden={!isVisible}
      style={[styles.box, styles[type]]}
      testID="toast"
    >
      {Icon && <ThemedIcon Icon={Icon} state="white" size={24} testID={`${type}-icon`} />}
      {/* Some toasts name a device or a SIM. */}
      <Text type="toastNotification" style={[styles.text, textStyle]} isPII>
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  box: { width: '100%', flexDirection: 'row', alignItems: 'center', padding: spacing.m },
  success: { backgroundColor: colors.toastSuccessBg },
  danger: { backgroundColor: colors.toastDangerBg },
  warning: { backgroundColor: colors.toastWarningBg },
  plain: { backgroundColor: colors.grey80 },
  text: { flexShrink: 1 },
}));
