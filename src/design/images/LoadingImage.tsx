import { ImageOff, ThemedIcon } from 'design/icons';
import { toAria } from 'design/press';
import type { ImageStyle } from 'expo-image';
import { Picture } from 'platform/picture';
import { Blur } from 'platform/picture/Blur';
import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { contentFits, getAddress, type ImageSource, type ResizeMode } from './imageSource';
import { RetriedPicture } from './RetriedPicture';
import { useImageLoading } from './useImageLoading';

export type PictureProps = Pick<
  AccessibilityProps,
  'importantForAccessibility' | 'accessibilityElementsHidden'
> & {
  resizeMode?: ResizeMode;
  /** Aligns a picture that is narrower than its box to the left instead of the centre. */
  isLeftAligned?: boolean;
  /** A blurred preview that is shown until the picture has loaded. */
  blurHash?: string;
  /** The label for screen readers. Without it, screen readers skip the picture. */
  caption?: string;
  /** Makes screen readers read only the caption, without the word "image". */
  voiceOverOff?: boolean;
  testID?: string;
};

type Props = PictureProps & {
  source?: ImageSource;
  style: StyleProp<ViewStyle>;
  imageStyle: StyleProp<ImageStyle>;
  /** The fallback for a missing or failed picture, and the details of the error event. */
  failure: {
    location: string;
    errorMessage: string;
    testID: string;
    style: StyleProp<ViewStyle>;
    icon: ReactNode;
  };
};

/** Renders a picture with a blurred preview while it loads, and a fallback if it fails. */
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
        {!!getAddress(source) && (
          <RetriedPicture source={source} onLoad={onLoad} style={styles.unseen} />
        )}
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
      <Picture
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

const styles = StyleSheet.create({
  // Out of sight, so that nothing flickers if the picture fails again.
  unseen: { ...StyleSheet.absoluteFill, pointerEvents: 'none', opacity: 0 },
});

export const failedIcon = <ThemedIcon Icon={ImageOff} size={32} />;
