import { components } from 'config/copy/components';
import { useGlide } from 'design/motion/useGlide';
import { PressableWithAnalytics } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Animated, Platform, View } from 'react-native';

type Props = {
  value: boolean;
  onValueChange: () => void;
  /** Scales the knob, not the track. */
  sizeScale?: number;
  analyticsElement?: string;
  testID?: string;
};

const labels = components.toggle.accessibilityLabel;

export function Toggle({ value, onValueChange, sizeScale = 1, analyticsElement, testID }: Props) {
  const { size } = useTheme().form.toggle;
  const styles = useThemedStyles(createStyles);
  const translateX = useGlide(value ? size.toggleSwitch.positionOffset * sizeScale : 0, 100);
  const diameter = size.toggleSwitch.width * sizeScale;

  return (
    <PressableWithAnalytics
      accessibilityRole="button"
      accessibilityLabel={value ? labels.enabled : labels.disabled}
      // In a browser no button can be selected; there the label alone tells.
      accessibilityState={Platform.OS === 'web' ? undefined : { selected: value }}
      accessibilityValue={Platform.OS === 'ios' ? { text: value ? '1' : '0' } : undefined}
      analyticsElement={analyticsElement}
      onPress={onValueChange}
      style={styles.area}
      testID={testID}
    >
      <View style={[size.toggleContainer, value ? styles.on : styles.off]}>
        <Animated.View
          style={[
            styles.knob,
            { width: diameter, height: diameter, borderRadius: diameter, margin: 4 * sizeScale },
            { transform: [{ translateX }] },
          ]}
        />
      </View>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ form: { toggle }, spacing }) => ({
  area: { alignSelf: 'flex-start', paddingVertical: spacing.sm },
  on: { backgroundColor: toggle.active },
  off: { backgroundColor: toggle.inactive },
  knob: { backgroundColor: toggle.switch },
}));
