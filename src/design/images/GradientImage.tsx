import type { ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureFill, type PictureFillProps } from './PictureFill';
import { UnseenPicture } from './UnseenPicture';

type Props = PictureFillProps & { imageStyles?: StyleProp<ImageStyle> };

/** Fills a picture's shape with a gradient. */
export function GradientImage({ imageStyles, ...fill }: Props) {
  // A mask would not report that it has failed, so load the picture first.
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <View
      style={[{ aspectRatio: 1 }, imageStyles as StyleProp<ViewStyle>]}
      testID={`${fill.testID}-image`}
    >
      {hasLoaded ? (
        <PictureFill {...fill} />
      ) : (
        <UnseenPicture source={fill.image} onLoad={() => setHasLoaded(true)} />
      )}
    </View>
  );
}
