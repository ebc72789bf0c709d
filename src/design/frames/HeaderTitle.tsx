import { Text, type TextProps } from 'design/text';
import { useTheme } from 'design/theme';
import { Platform } from 'react-native';

/** The title of a screen or modal, which hardly grows with the user's text. */
export function HeaderTitle(props: TextProps) {
  const { mediumFontScale } = useTheme().typography.threshold;
  return (
    <Text
      {...props}
      type="screenHeading"
      allowFontScaling={Platform.OS === 'android'}
      maxFontSizeMultiplier={mediumFontScale}
    />
  );
}
