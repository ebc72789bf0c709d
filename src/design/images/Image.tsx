import { components } from 'config/copy/components';
import { toAria, useLocationName } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';
import { FailedImage, FailedImageIcon } from './FailedImage';
import type { ImageSource } from './imageSource';
import { LoadingImage, type PictureProps } from './LoadingImage';

/** A picture or an SVG document that editors supply. */
export type ContentAsset = { source?: ImageSource; contentType?: string; altText?: string };

type Props = PictureProps & {
  asset?: ContentAsset;
  imageStyle?: StyleProp<ImageStyle>;
  aspectRatio?: number;
  containerStyle?: StyleProp<ViewStyle>;
  fallbackStyles?: StyleProp<ViewStyle>;
};

const { error: errorMessage } = components.image;

export function Image({
  asset = {},
  imageStyle,
  aspectRatio,
  containerStyle,
  fallbackStyles,
  resizeMode = 'contain',
  importantForAccessibility,
  accessibilityElementsHidden,
  testID,
  ...picture
}: Props) {
  const styles = useThemedStyles(createStyles);
  const location = useLocationName('Image');
  const hidden = toAria({ importantForAccessibility, accessibilityElementsHidden });
  return (
    <LoadingImage
      {...picture}
      {...hidden}
      source={asset.source}
      resizeMode={resizeMode}
      style={[styles.container, containerStyle]}
      imageStyle={[imageStyle, !!aspectRatio && { aspectRatio }]}
      failure={{ location, errorMessage }}
      fallback={
        <FailedImage
          {...hidden}
          accessibilityLabel={errorMessage}
          style={[styles.container, styles.fallback, fallbackStyles]}
          testID={testID ? `${testID}-image-load-error` : 'image-load-error'}
        >
          <FailedImageIcon />
        </FailedImage>
      }
      testID={testID}
    />
  );
}

const createStyles = themed(() => ({
  container: { flex: 1 },
  fallback: { alignItems: 'center', justifyContent: 'center' },
}));
