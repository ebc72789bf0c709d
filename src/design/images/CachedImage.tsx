import { components } from 'config/copy/components';
import { toAria } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FailedImage, FailedImageIcon } from './FailedImage';
import { getImageStyle } from './getImageStyle';
import type { ImageSource } from './imageSource';
import { LoadingImage, type PictureProps } from './LoadingImage';

export const FAST_IMAGE_DEFAULT_ASPECT_RATIO = 1.6;
export const FAST_IMAGE_SQUARE_ASPECT_RATIO = 1;

type Props = PictureProps & {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  /** Shapes the picture when the style has no height. */
  aspectRatio?: number;
  /** Speaks the caption without calling it an image. */
  voiceOverOff?: boolean;
  /** Makes a circle of a picture whose style has a height. */
  rounded?: boolean;
  /** Clips the picture itself to the corners of the style. */
  applyBorderRadiusStyle?: boolean;
  fallbackStyles?: StyleProp<ViewStyle>;
};

const { error: errorMessage } = components.cachedImage;

export function CachedImage({
  style,
  aspectRatio,
  voiceOverOff,
  rounded,
  applyBorderRadiusStyle,
  fallbackStyles,
  importantForAccessibility,
  accessibilityElementsHidden,
  testID,
  ...picture
}: Props) {
  const styles = useThemedStyles(createStyles);
  const box = {
    ...toAria({ importantForAccessibility, accessibilityElementsHidden }),
    style: StyleSheet.flatten(style) ?? {},
  };
  return (
    <LoadingImage
      {...picture}
      {...box}
      {...(voiceOverOff && { accessibilityRole: undefined })}
      imageStyle={getImageStyle(box.style, { aspectRatio, rounded, applyBorderRadiusStyle })}
      failure={{ location: testID ?? 'CachedImage', errorMessage }}
      fallback={
        <FailedImage
          {...box}
          accessibilityLabel={errorMessage}
          testID={testID ? `${testID}-cached-image-load-error` : 'cached-image-load-error'}
        >
          <View style={[styles.fallback, fallbackStyles]} testID="fallback-image">
            <FailedImageIcon />
          </View>
        </FailedImage>
      }
      testID={testID}
    />
  );
}

const createStyles = themed(() => ({
  fallback: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
