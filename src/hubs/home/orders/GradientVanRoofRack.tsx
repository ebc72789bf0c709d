import type { IconProps } from 'design/icons/createIcon';
import { gradients } from 'design/theme';
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const wheel = (x: number) =>
  `M${x - 42} 352a42 42 0 1 0 84 0a42 42 0 1 0-84 0m24 0a18 18 0 1 0 36 0a18 18 0 1 0-36 0`;

const body = [
  'M63 140h262q22 0 35 18l50 70 18 7q18 8 18 29v66q0 22-22 22h-20a56 56 0 0 0-112 0H188a56 56 0 0 0-112 0H57q-22 0-22-22V168q0-28 28-28',
  // The windscreen.
  'M290 168v62h86l-38-54q-6-8-16-8z',
  wheel(132),
  wheel(348),
].join('');
const rack = 'M70 84h236a11 11 0 0 1 0 22h-24v22h-22v-22H116v22H94v-22H70a11 11 0 0 1 0-22';

export function GradientVanRoofRack({ size, gradient, color, viewStyle, testID }: IconProps) {
  const id = useId();
  const fill = gradient ? `url(#${id})` : color;

  return (
    <View style={viewStyle} testID={testID}>
      <Svg width={size} height={size} viewBox="0 0 480 480">
        {gradient && (
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={34.5768}
              y1={225.021}
              x2={446.372}
              y2={225.021}
            >
              {gradients[gradient].map((stopColor, index) => (
                <Stop key={stopColor} offset={index === 0 ? 0.1 : 0.9} stopColor={stopColor} />
              ))}
            </LinearGradient>
          </Defs>
        )}
        <Path d={body} fill={fill} fillRule="evenodd" />
        <Path d={rack} fill={fill} />
      </Svg>
    </View>
  );
}
