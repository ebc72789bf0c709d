import { useScaledText } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { memo } from 'helpers/memo';
import { View } from 'react-native';
import Animated, {
  clamp,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { snapPoint } from './useWheelControls';
import { ITEM_HEIGHT } from './wheelGeometry';

const fontLimit = { maxFontSizeMultiplier: 1.2 };

// Distances from the centre line in items, each with its scale and colour.
const distances = [0, 1, 2];
const scales = [1, 0.9, 0.8];
const colours = ['rgba(0, 15, 245, 1)', 'rgba(153, 153, 153, 1)', 'rgba(230, 230, 230, 1)'];

type Props = { text: string; position: number; scrollPositionY: SharedValue<number> };

/** Renders one number of a wheel. The number grows and turns blue near the centre line. */
export const NumLabel = memo(function NumLabel({ text, position, scrollPositionY }: Props) {
  const styles = useThemedStyles(createStyles);
  // Limited to 2, so that the distance only changes for the few visible numbers. All other numbers
  // keep their style.
  const distance = useDerivedValue(() =>
    clamp(Math.abs(scrollPositionY.get() / ITEM_HEIGHT - position), 0, 2),
  );
  const emphasis = useAnimatedStyle(() => ({
    color: interpolateColor(distance.get(), distances, colours),
    transform: [{ scale: interpolate(distance.get(), distances, scales) }],
  }));
  const scaled = useScaledText(styles.label, fontLimit);

  return (
    <View style={[styles.item, snapPoint]}>
      <Animated.Text {...fontLimit} style={[scaled, emphasis]}>
        {text}
      </Animated.Text>
    </View>
  );
});

const createStyles = themed(({ textVariants }) => ({
  item: { height: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: textVariants.screenHeading,
}));
