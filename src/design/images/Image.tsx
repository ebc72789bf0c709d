import { components } from 'config/copy/components';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { themed, useThemedStyles } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageSource } from './imageSource';
import { failedIcon, LoadingImage, type PictureProps } from './LoadingImage';

/** A picture or SVG document from the content service. */
export type ContentAsset = { source?: ImageSource; contentType?: string; altText?: string };

type Props = PictureProps & {
  asset?: ContentAsset;
  imageStyle?: StyleProp<ImageStyle>;
  aspectRatio?: number;
  containerStyle?: StyleProp<ViewStyle>;
  fallbackStyles?: StyleProp<ViewStyle>;
};

export function Image({
  asset,
  imageStyle,
  aspectRatio,
  containerStyle,
  fallbackStyles,
  resizeMode = 'contain',
  ...picture
}: Props) {
  const styles = useThemedStyles(createStyles);
  const location = useLocationName('Image');
  return (
    <LoadingImage
      {...picture}
      source={asset?.source}
      resizeMode={resizeMode}
      style={[styles.container, containerStyle]}
      imageStyle={[imageStyle, !!aspectRatio && { aspectRatio }]}
      failure={{
        location,
        errorMessage: components.image.error,
        testID: 'image-load-error',
        style: [styles.container, styles.fallback, fallbackStyles],
        icon: failedIcon,
      }}
    />
  );
}

const createStyles = themed(() => ({
  container: { flex: 1 },
  fallback: { alignItems: 'center', justifyContent: 'center' },
}));
