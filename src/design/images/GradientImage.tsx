import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'design/gradient';
import { type GradientName, gradients, leftToRight } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import { isSvg } from 'platform/picture/isSvg';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getAddress, type ImageSource } from './imageSource';
import { RetriedPicture } from './RetriedPicture';

export type GradientImageProps = {
  image: ImageSource;
  gradientStyle: GradientName;
  imageStyles?: StyleProp<ImageStyle>;
  testID?: string;
};

/**
 * Fills a picture's shape with a gradient. On Android, fills a bitmap with the gradient's first colour,
 * because the image library's bitmaps crash the app inside a masked view.
 */
export function GradientImage({ image, gradientStyle, imageStyles, testID }: GradientImageProps) {
  const colors = gradients[gradientStyle];
  const address = getAddress(image);
  const isMask = Platform.OS !== 'android' || isSvg(address);
  const shape = (
    <RetriedPicture
      // Otherwise, the next picture would stay hidden if this one has failed.
      key={address}
      source={image}
      tintColor={isMask ? undefined : colors[0]}
      style={StyleSheet.absoluteFill}
      testID={`${testID}-shape`}
    />
  );
  return (
    <View
      style={[{ aspectRatio: 1 }, imageStyles as StyleProp<ViewStyle>]}
      testID={`${testID}-image`}
    >
      {isMask ? (
        <MaskedView
          androidRenderingMode="software"
          maskElement={shape}
          style={StyleSheet.absoluteFill}
        >
          <LinearGradient colors={colors} {...leftToRight} style={StyleSheet.absoluteFill} />
        </MaskedView>
      ) : (
        shape
      )}
    </View>
  );
}
