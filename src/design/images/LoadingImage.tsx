import { ImageOff, ThemedIcon } from 'design/icons';
import { toAria } from 'design/press';
import { Image, type ImageStyle } from 'expo-image';
import { type ReactNode, useDeferredValue } from 'react';
import {
  type AccessibilityProps,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { contentFits, type ImageSource, type ResizeMode } from './imageSource';
import { useImageLoading } from './useImageLoading';

export type PictureProps = Pick<
  AccessibilityProps,
  'importantForAccessibility' | 'accessibilityElementsHidden'
> & {
  resizeMode?: ResizeMode;
  /** A picture that is narrower than its box keeps to the left of it, as a word does. */
  isLeftAligned?: boolean;
  /** The picture's colours, shown until it is there. */
  blurHash?: string;
  /** What screen readers say. Without one the picture is decoration. */
  caption?: string;
  /** Speaks the caption without calling it an image. */
  voiceOverOff?: boolean;
  testID?: string;
};

type Props = PictureProps & {
  source?: ImageSource;
  style: StyleProp<ViewStyle>;
  imageStyle: StyleProp<ImageStyle>;
  /** What is told, and takes the picture's place, when there is none. */
  failure: {
    location: string;
    errorMessage: string;
    testID: string;
    style: StyleProp<ViewStyle>;
    icon: ReactNode;
  };
};

/** A picture in its box. */
export function LoadingImage({
  source,
  style,
  imageStyle,
  failure,
  resizeMode = 'cover',
  isLeftAligned = false,
  blurHash,
  caption,
  voiceOverOff = false,
  testID,
  ...accessibility
}: Props) {
  const { hasLoaded, hasFailed, onLoad, onError } = useImageLoading(source, failure);
  const name = (part: string) => (testID ? `${testID}-${part}` : part);
  const hidden = toAria(accessibility);

  if (hasFailed) {
    return (
      <View
        {...hidden}
        accessible
        accessibilityLabel={failure.errorMessage}
        accessibilityRole="image"
        style={failure.style}
        testID={name(failure.testID)}
      >
        {failure.icon}
      </View>
    );
  }

  return (
    <View
      {...hidden}
      accessible={!!caption}
      accessibilityLabel={caption}
      accessibilityRole={caption && !voiceOverOff ? 'image' : undefined}
      style={style}
      testID={testID}
    >
      <Image
        source={source}
        contentFit={contentFits[resizeMode]}
        contentPosition={isLeftAligned ? 'left' : undefined}
        onLoad={onLoad}
        onError={onError}
        accessibilityLabel=""
        style={imageStyle}
        testID={name('cached-image')}
      />
      {!hasLoaded && !!blurHash && (
        <Blur hash={blurHash} style={imageStyle} testID={name('blur-hash')} />
      )}
    </View>
  );
}

type BlurProps = { hash: string; style: StyleProp<ImageStyle>; testID: string };

function Blur({ hash, style, testID }: BlurProps) {
  // Browsers work the colours out by script, which must not hold up the screen's first picture.
  const isDue = useDeferredValue(true, Platform.OS !== 'web');
  if (!isDue) return null;

  return (
    <Image
      placeholder={{ blurhash: hash }}
      placeholderContentFit="cover"
      accessibilityLabel=""
      style={[style, StyleSheet.absoluteFill]}
      testID={testID}
    />
  );
}

export const failedIcon = <ThemedIcon Icon={ImageOff} size={32} />;
