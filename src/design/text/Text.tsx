import { type TextVariant, themed, useTheme, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { AlertText } from './AlertText';
import { CSMaskWrapper } from './CSMaskWrapper';
import { PlatformText } from './PlatformText';
import { PressableText } from './PressableText';

export type TextProps = Omit<ComponentProps<typeof PlatformText>, 'onPress'> & {
  type?: TextVariant;
  bold?: boolean;
  italic?: boolean;
  center?: boolean;
  onPress?: () => void;
  /** The analytics name of text that can be pressed. */
  analyticsElement?: string;
  /** Keeps the text out of session recordings. */
  isPII?: boolean;
};

export function Text({
  type,
  style,
  bold,
  italic,
  center,
  onPress,
  analyticsElement,
  accessibilityRole = onPress && 'link',
  isPII = false,
  ...rest
}: TextProps) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { trackPress } = useAnalytics();

  const press = () => {
    if (analyticsElement) trackPress(analyticsElement);
    onPress?.();
  };

  const PlainText = accessibilityRole === 'alert' ? AlertText : PlatformText;
  const Shown = onPress ? PressableText : PlainText;
  return (
    <CSMaskWrapper isPII={isPII}>
      <Shown
        {...rest}
        accessibilityRole={accessibilityRole}
        onPress={onPress && press}
        style={[
          type && textVariants[type],
          style,
          bold && styles.bold,
          italic && styles.italic,
          center && styles.center,
        ]}
      />
    </CSMaskWrapper>
  );
}

const createStyles = themed(({ fontFamilies }) => ({
  bold: { fontFamily: fontFamilies.orvoMedium },
  italic: { fontFamily: fontFamilies.orvoItalic },
  center: { textAlign: 'center' },
}));
