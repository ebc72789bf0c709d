import { useAnimatedNumber } from 'design/motion/useAnimatedNumber';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Animated, View } from 'react-native';

type Props = {
  value: boolean;
  /** Scales the knob, not the track. */
  sizeScale?: number;
};

/** Renders a toggle without press handling. Its parent handles the presses. */
export function ToggleTrack({ value, sizeScale = 1 }: Props) {
  const { size } = useTheme().form.toggle;
  const styles = useThemedStyles(createStyles);
  const translateX = useAnimatedNumber(
    value ? size.toggleSwitch.positionOffset * sizeScale : 0,
    100,
  );
  const diameter = size.toggleSwitch.width * sizeScale;

  return (
    <View style={[size.toggleContainer, value ? styles.on : styles.off]}>
      <Animated.View
        style={[
          styles.knob,
          { width: diameter, height: diameter, borderRadius: diameter, margin: 4 * sizeScale },
          { transform: [{ translateX }] },
        ]}
      />
    </View>
  );
}

const createStyles = themed(({ form: { toggle } }) => ({
  on: { backgroundColor: toggle.active },
  off: { backgroundColor: toggle.inactive },
  knob: { backgroundColor: toggle.switch },
}));
