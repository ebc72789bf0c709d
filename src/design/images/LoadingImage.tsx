import { Image, type ImageStyle } from 'expo-image';
import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { contentFits, type ImageSource, type ResizeMode } from './imageSource';
import { useImageLoading } from './useImageLoading';

export type PictureProps = Pick<
  AccessibilityProps,
  'importantForAccessibility' | 'accessibilityElementsHidden'
> & {
  resizeMode?: ResizeMode;
  /** The picture's colours, shown until it is there. */
  blurHash?: string;
  /** What screen readers say. Without one the picture is decoration. */
  caption?: string;
  testID?: string;
};

type Props = PictureProps &
  ViewProps & {
    source?: ImageSource;
    imageStyle: StyleProp<ImageStyle>;
    /** Takes the picture's place when there is none. */
    fallback: ReactNode;
    /** How a failure is told to those who listen to the data layer. */
    failure: { location: string; errorMessage: string };
  };

/** A picture in its box. */
export function LoadingImage({
  source,
  imageStyle,
  fallback,
  failure,
  resizeMode = 'cover',
  blurHash,
  caption,
  testID,
  ...box
}: Props) {
  const { hasLoaded, hasFailed, onLoad, onError } = useImageLoading(source, failure);
  const name = (part: string) => (testID ? `${testID}-${part}` : part);
  if (hasFailed) return fallback;

  return (
    <View
      accessible={!!caption}
      accessibilityLabel={caption}
      accessibilityRole={caption ? 'image' : undefined}
      testID={testID}
      {...box}
    >
      <Image
        source={source}
        contentFit={contentFits[resizeMode]}
        onLoad={onLoad}
        onError={onError}
        accessibilityLabel=""
        style={imageStyle}
        testID={name('cached-image')}
      />
      {!hasLoaded && blurHash && (
        <Image
          placeholder={{ blurhash: blurHash }}
          placeholderContentFit="cover"
          accessibilityLabel=""
          style={[imageStyle, StyleSheet.absoluteFill]}
          testID={name('blur-hash')}
        />
      )}
    </View>
  );
}
