import { GenerateSvgGradientStops, type GradientName } from 'design/theme';
import { type ComponentType, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, type SvgProps } from 'react-native-svg';

export type IconProps = {
  size: number;
  color?: string;
  /** Draws the lines with a gradient from left to right instead of the colour. */
  gradient?: GradientName;
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export type IconDrawing = ComponentType<IconProps>;

/** Creates an icon component from a line drawing of about 24 by 24. */
export const createIcon = (Drawing: ComponentType<SvgProps>): IconDrawing =>
  function Icon({ size, color = 'currentColor', gradient, viewStyle, testID }) {
    const id = useId();
    return (
      <View style={viewStyle} testID={testID}>
        <Drawing
          width={size}
          height={size}
          stroke={gradient ? `url(#${id})` : color}
          // Replaces `currentColor` in the drawing.
          color={color}
        >
          {gradient && (
            <Defs>
              <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={24} y2={0}>
                {GenerateSvgGradientStops(gradient)}
              </LinearGradient>
            </Defs>
          )}
        </Drawing>
      </View>
    );
  };
