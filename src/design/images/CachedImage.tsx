import { components } from 'config/copy/components';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getImageStyle } from './getImageStyle';
import type { ImageSource } from './imageSource';
import { failedIcon, LoadingImage, type PictureProps } from './LoadingImage';

export const FAST_IMAGE_DEFAULT_ASPECT_RATIO = 1.6;
export const FAST_IMAGE_SQUARE_ASPECT_RATIO = 1;

type Props = PictureProps & {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  /** Gives the picture its height if the style has none. */
  aspectRatio?: number;
  /** Crops the picture to a circle if the style has a height. */
  rounded?: boolean;
  /** Applies the style's border radius to the picture itself, not only to its box. */
  applyBorderRadiusStyle?: boolean;
  fallbackStyles?: StyleProp<ViewStyle>;
};

export function CachedImage({
  style,
  aspectRatio,
  rounded,
  applyBorderRadiusStyle,
  fallbackStyles,
  ...picture
}: Props) {
  const styles = useThemedStyles(createStyles);
  const box = StyleSheet.flatten(style) ?? {};
  return (
    <LoadingImage
      {...picture}
      style={box}
      imageStyle={getImageStyle(box, { aspectRatio, rounded, applyBorderRadiusStyle })}
      failure={{
        location: picture.testID ?? 'CachedImage',
        errorMessage: components.cachedImage.error,
        testID: 'cached-image-load-error',
        style: box,
        icon: (
          <View style={[styles.fallback, fallbackStyles]} testID="fallback-image">
            {failedIcon}
          </View>
        ),
      }}
    />
  );
}

const createStyles = themed(() => ({
  fallback: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
