import { gradients, useTheme } from 'design/theme';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

type Props = { width: number; height: number; isRestrictedDebt?: boolean; testID?: string };

const page = 'M4.5 0.5H22L33.5 12V41.5a4 4 0 0 1-4 4H4.5a4 4 0 0 1-4-4V4.5a4 4 0 0 1 4-4Z';
const face = 'M3.5 3.5V42.5H30.5V15H19V3.5Z';
const foldedCorner = 'M22 4.7V12H29.3Z';
const lines = [20, 27, 34].map((y) => `M8 ${y}h18v3H8Z`).join('');
const offsets = [0, 0.260417, 0.515625, 0.755208, 1];

/** An icon of a page with a folded corner and three lines of text. */
export function Bill({ isRestrictedDebt = false, ...box }: Props) {
  const { colors } = useTheme();
  const id = useId();
  return (
    <Svg {...box} viewBox="0 0 34 46">
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0.5} y1={0} x2={33.5} y2={0}>
          {offsets.map((offset, index) => (
            <Stop key={offset} offset={offset} stopColor={gradients.orvoPrimaryGradient[index]} />
          ))}
        </LinearGradient>
      </Defs>
      <Path
        d={page + face + foldedCorner + lines}
        fillRule="evenodd"
        fill={isRestrictedDebt ? colors.negativeDark : `url(#${id})`}
      />
    </Svg>
  );
}
