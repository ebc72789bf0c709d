import { ImageOff, ThemedIcon } from 'design/icons';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO, GradientImage } from 'design/images';
import type { GradientName } from 'design/theme';
import { type ComponentProps, isValidElement, type ReactElement } from 'react';
import { View } from 'react-native';

/** An element to render, or the URL of a picture. */
export type Picture = ReactElement | string;

type Props = Pick<ComponentProps<typeof CachedImage>, 'resizeMode' | 'testID'> & {
  picture?: Picture;
  /** Fills the picture's shape with a gradient. */
  gradientStyle?: GradientName;
  style?: ComponentProps<typeof GradientImage>['imageStyles'];
  fallbackSize?: number;
};

export function TilePicture({
  picture,
  gradientStyle,
  style,
  resizeMode,
  fallbackSize = 40,
  testID,
}: Props) {
  if (!picture || isValidElement(picture)) {
    return (
      <View style={{ alignItems: 'center' }} testID="icon-svg-wrapper">
        {picture || <ThemedIcon Icon={ImageOff} size={fallbackSize} />}
      </View>
    );
  }

  const source = { uri: picture };
  return gradientStyle ? (
    <GradientImage
      image={source}
      gradientStyle={gradientStyle}
      imageStyles={style}
      testID={testID}
    />
  ) : (
    <CachedImage
      source={source}
      aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
      resizeMode={resizeMode}
      style={style}
      testID={testID}
    />
  );
}
