import type { ImageStyle, ViewStyle } from 'react-native';

type Options = { aspectRatio?: number; rounded?: boolean; applyBorderRadiusStyle?: boolean };

/** Returns the picture's size and corners, based on the style of its box. */
export function getImageStyle(
  box: ViewStyle,
  { aspectRatio, rounded, applyBorderRadiusStyle }: Options,
): ImageStyle {
  const { height, width, borderRadius } = box;
  const size = height ? { height } : { aspectRatio };
  if (rounded && height) {
    const side = typeof height === 'number' ? height : width;
    return { ...size, borderRadius: typeof side === 'number' ? side / 2 : undefined };
  }
  return applyBorderRadiusStyle && borderRadius ? { ...size, borderRadius } : size;
}
