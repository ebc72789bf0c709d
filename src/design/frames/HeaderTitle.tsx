import { Text, type TextProps } from 'design/text';
import { useTheme } from 'design/theme';
import { Platform } from 'react-native';

/** Renders a title that grows only slightly with the user's text size. */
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
