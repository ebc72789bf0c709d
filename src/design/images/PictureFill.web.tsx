import { toCssGradient } from 'design/gradient/toCssGradient';
import { gradients, leftToRight } from 'design/theme';
import { Asset } from 'expo-asset';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureFillProps } from './PictureFill';

export function PictureFill({ image, gradientStyle }: PictureFillProps) {
  const address = typeof image === 'number' ? Asset.fromModule(image).uri : image.uri;
  const fill = {
    backgroundImage: toCssGradient({ colors: gradients[gradientStyle], ...leftToRight }),
    mask: `url(${JSON.stringify(address ?? '')}) center / contain no-repeat`,
  };
  return <View style={[StyleSheet.absoluteFill, fill as ViewStyle]} />;
}
