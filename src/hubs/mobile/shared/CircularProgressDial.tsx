import {
  GenerateSvgGradientStops,
  type GradientName,
  spacingScale,
  themed,
  useTheme,
  useThemedStyles,
} from 'design/theme';
import { type PropsWithChildren, useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, LinearGradient } from 'react-native-svg';
import { useAnimatedFraction } from './useAnimatedFraction';

const TRACK_WIDTH = 1.5;
const STROKE_WIDTH = 5;

type Props = PropsWithChildren<{
  value: number;
  /** The value at which the ring is full. */
  maxValue: number;
  shadowActive?: boolean;
  backgroundColor?: string;
  inActiveStrokeColor?: string;
  gradientStyle?: GradientName;
  circularProgressRadius?: number;
}>;

/** Renders a progress ring around its children. The ring fills clockwise from the top. */
export function CircularProgressDial({
  value,
  maxValue,
  shadowActive = false,
  backgroundColor = 'transparent',
  inActiveStrokeColor,
  gradientStyle = 'mobilePrimaryGradient',
  circularProgressRadius: radius = spacingScale['3xl'],
  children,
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const gradientId = useId();
  const fraction = useAnimatedFraction(Math.min(Math.max(value / maxValue, 0), 1));
  const circle = { cx: radius, cy: radius, r: radius - STROKE_WIDTH / 2 };
  const length = 2 * Math.PI * circle.r;

  return (
    <View style={styles.dial}>
      <View>
        <Svg width={2 * radius} height={2 * radius}>
          <Defs>
            <LinearGradient id={gradientId}>
              {GenerateSvgGradientStops(gradientStyle)}
            </LinearGradient>
          </Defs>
          <Circle
            {...circle}
            fill={backgroundColor}
            stroke={inActiveStrokeColor ?? colors.grey20}
            strokeWidth={TRACK_WIDTH}
          />
          {fraction > 0 && (
            <Circle
              {...circle}
              fill="none"
              stroke={`url(#${gradientId})`}
              strokeWidth={STROKE_WIDTH}
              strokeLinecap="round"
              strokeDasharray={[fraction * length, length]}
              transform={`rotate(-90 ${radius} ${radius})`}
            />
          )}
        </Svg>
        <View style={styles.content}>{children}</View>
      </View>
      {shadowActive && <CircularProgressShadow width={88} />}
    </View>
  );
}

function CircularProgressShadow({ width }: { width: number }) {
  const { shadowColor, ellipseShadowMargin } = useTheme().shadows.circularProgressShadow;
  return (
    <Svg width={width} height={10} viewBox="0 0 88 4" style={{ marginTop: ellipseShadowMargin }}>
      <Ellipse cx={44} cy={2} rx={44} ry={2} fill={shadowColor} />
    </Svg>
  );
}

const createStyles = themed(() => ({
  dial: { alignItems: 'center' },
  content: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
}));
