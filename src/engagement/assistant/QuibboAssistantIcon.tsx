import type { IconProps } from 'design/icons';
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

const outlines = Object.values({
  ring: disc(668, 662, 580) + disc(668, 662, 556),
  head: 'M558 300H778A190 190 0 0 1 968 490V550A190 190 0 0 1 778 740H558A190 190 0 0 1 368 550V490A190 190 0 0 1 558 300Z',
  ears: 'M344 440V600A80 80 0 0 1 344 440ZM992 440A80 80 0 0 1 992 600Z',
  face: 'M570 372H766A138 138 0 0 1 904 510V530A138 138 0 0 1 766 668H570A138 138 0 0 1 432 530V510A138 138 0 0 1 570 372Z',
  eyes: disc(568, 490, 42) + disc(768, 490, 42),
  mouth: 'M598 562H738A70 62 0 0 1 598 562Z',
  body: 'M528 776H808Q848 776 844 816A177 170 0 0 1 492 816Q488 776 528 776Z',
  shadow: 'M608 1014H728A22 22 0 0 1 728 1058H608A22 22 0 0 1 608 1014Z',
}).join('');

/** Renders the assistant's face. Its colours do not depend on the theme. */
export function QuibboAssistantIcon({ size, viewStyle, testID }: IconProps) {
  const id = useId();
  return (
    <View style={viewStyle} testID={testID}>
      <Svg width={size} height={size} viewBox="0 0 1344 1344">
        <Defs>
          <LinearGradient id={id} x1="1" y1="0" x2="0" y2="0">
            <Stop offset="0" stopColor="#0644A1" />
            <Stop offset="1" stopColor="#8E3C89" />
          </LinearGradient>
        </Defs>
        <Circle cx={668} cy={672} r={630} fill="#FFFFFF" />
        <Circle cx={668} cy={672} r={610} fill={`url(#${id})`} />
        <Path d={outlines} fill="#FFFFFF" fillRule="evenodd" transform="translate(0 10)" />
      </Svg>
    </View>
  );
}
