import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'design/gradient';
import { type GradientName, gradients, leftToRight } from 'design/theme';
import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import type { ImageSource } from './imageSource';

export type GradientImageProps = {
  image: ImageSource;
  gradientStyle: GradientName;
  imageStyles?: StyleProp<ImageStyle>;
  testID?: string;
};

/** Fills a picture's shape with a gradient. An invisible copy gives the gradient its size. */
export function GradientImage({ image, gradientStyle, imageStyles, testID }: GradientImageProps) {
  const shape = { source: image, contentFit: 'contain' } as const;
  return (
    <MaskedView
      androidRenderingMode="software"
      maskElement={
        <Image
          {...shape}
          style={[{ aspectRatio: 1 }, imageStyles]}
          testID={`${testID}-maskElement-image`}
        />
      }
    >
      <LinearGradient colors={gradients[gradientStyle]} {...leftToRight}>
        <Image
          {...shape}
          style={[{ aspectRatio: 1, opacity: 0 }, imageStyles]}
          testID={`${testID}-image`}
        />
      </LinearGradient>
    </MaskedView>
  );
}
