import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'design/gradient';
import { GenerateSvgGradientStops, type GradientName, gradients, leftToRight } from 'design/theme';
import { Picture } from 'platform/picture';
import { isSvg } from 'platform/picture/isSvg';
import { Platform, StyleSheet } from 'react-native';
import { Defs, Image, Mask, Rect, Svg, LinearGradient as SvgGradient } from 'react-native-svg';
import { getAddress, type ImageSource } from './imageSource';

export type PictureFillProps = { image: ImageSource; gradientStyle: GradientName; testID?: string };

/** Renders a picture as a mask over a gradient, which fills the parent. */
export function PictureFill({ image, gradientStyle, testID }: PictureFillProps) {
  const maskID = `${testID}-maskElement-image`;

  // On Android, a masked view crashes the app if its mask contains a bitmap of the image library.
  if (Platform.OS === 'android' && !isSvg(getAddress(image))) {
    return (
      <Svg style={StyleSheet.absoluteFill}>
        <Defs>
          <SvgGradient id="colors">{GenerateSvgGradientStops(gradientStyle)}</SvgGradient>
          <Mask id="shape" maskType="alpha">
            <Image href={image} width="100%" height="100%" testID={maskID} />
          </Mask>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#colors)" mask="url(#shape)" />
      </Svg>
    );
  }

  return (
    <MaskedView
      androidRenderingMode="software"
      maskElement={
        <Picture
          source={image}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
          testID={maskID}
        />
      }
      style={StyleSheet.absoluteFill}
    >
      <LinearGradient
        colors={gradients[gradientStyle]}
        {...leftToRight}
        style={StyleSheet.absoluteFill}
      />
    </MaskedView>
  );
}
