import { type IconProps, ThemedIcon } from 'design/icons';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { fillArray } from 'helpers/values';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = { currentIndex: number; numItems: number; showPrevNextButtons: boolean };

export function CarouselIndicator({ numItems, ...dot }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View accessible={false} style={styles.row}>
      {fillArray(numItems, (_, index) => (
        <IndicatorDot
          key={index}
          {...dot}
          index={index}
          testID={`indicator-dot-${dot.currentIndex}`}
        />
      ))}
    </View>
  );
}

const looks = {
  betweenButtons: { Icon: Dot, current: 'default', other: 'white' },
  alone: { Icon: Ellipse, current: 'activeTab', other: 'inactiveTab' },
} as const;

type DotProps = Omit<Props, 'numItems'> & { index: number; testID: string };

function IndicatorDot({ currentIndex, index, showPrevNextButtons, testID }: DotProps) {
  const styles = useThemedStyles(createStyles);
  const { Icon, current, other } = showPrevNextButtons ? looks.betweenButtons : looks.alone;
  const state = index === currentIndex ? current : other;
  return (
    <View style={styles.dot}>
      <ThemedIcon Icon={Icon} size={8} state={state} testID={testID} />
    </View>
  );
}

function Ellipse({ size, color, outline = color, testID }: IconProps & { outline?: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12" testID={testID}>
      <Circle cx={6} cy={6} r={5} fill={color} stroke={outline} />
    </Svg>
  );
}

function Dot(icon: IconProps) {
  return <Ellipse {...icon} outline={useTheme().colors.grey70} />;
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { margin: spacing.s },
}));
