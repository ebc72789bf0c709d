import { toCssGradient } from 'design/gradient/toCssGradient';
import { gradients, leftToRight } from 'design/theme';
import { Asset } from 'expo-asset';
import { View, type ViewStyle } from 'react-native';
import type { GradientImageProps } from './GradientImage';

export function GradientImage({ image, gradientStyle, imageStyles, testID }: GradientImageProps) {
  const address = typeof image === 'number' ? Asset.fromModule(image).uri : image.uri;
  const fill = {
    aspectRatio: 1,
    backgroundImage: toCssGradient({ colors: gradients[gradientStyle], ...leftToRight }),
    mask: `url(${JSON.stringify(address ?? '')}) center / contain no-repeat`,
  };
  return <View style={[fill as ViewStyle, imageStyles as ViewStyle]} testID={`${testID}-image`} />;
}
