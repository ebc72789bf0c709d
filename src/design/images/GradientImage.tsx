import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'design/gradient';
import { type GradientName, gradients, leftToRight } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import { Picture } from 'platform/picture';
import { isSvg } from 'platform/picture/isSvg';
import { Platform, type StyleProp } from 'react-native';
import { getAddress, type ImageSource } from './imageSource';

export type GradientImageProps = {
  image: ImageSource;
  gradientStyle: GradientName;
  imageStyles?: StyleProp<ImageStyle>;
  testID?: string;
};

/** Fills a picture's shape with a gradient. An invisible copy gives the gradient its size. */
export function GradientImage({ image, gradientStyle, imageStyles, testID }: GradientImageProps) {
  const shape = { source: image, contentFit: 'contain' } as const;

  // On Android, a mask cannot draw the image library's bitmaps, and the app would crash. SVG pictures
  // are not bitmaps.
  if (Platform.OS === 'android' && !isSvg(getAddress(image))) {
    return (
      <Picture
        {...shape}
        tintColor={gradients[gradientStyle][0]}
        style={[{ aspectRatio: 1 }, imageStyles]}
        testID={`${testID}-image`}
      />
    );
  }

  return (
    <MaskedView
      androidRenderingMode="software"
      maskElement={
        <Picture
          {...shape}
          style={[{ aspectRatio: 1 }, imageStyles]}
          testID={`${testID}-maskElement-image`}
        />
      }
    >
      <LinearGradient colors={gradients[gradientStyle]} {...leftToRight}>
        <Picture
          {...shape}
          style={[{ aspectRatio: 1, opacity: 0 }, imageStyles]}
          testID={`${testID}-image`}
        />
      </LinearGradient>
    </MaskedView>
  );
}
