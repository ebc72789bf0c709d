import { useFontScale } from 'design/theme';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

type Limits = { allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null };

export function useScaledText(
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, maxFontSizeMultiplier }: Limits = {},
): StyleProp<TextStyle> {
  const fontScale = useFontScale();
  const scale = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || fontScale) : 1;
  if (scale === 1) return style;

  // Text without a size of its own inherits its parent's size, which is already scaled.
  const { fontSize, lineHeight, ...rest } = StyleSheet.flatten(style);
  return {
    ...rest,
    fontSize: fontSize && fontSize * scale,
    lineHeight: lineHeight && lineHeight * scale,
  };
}
