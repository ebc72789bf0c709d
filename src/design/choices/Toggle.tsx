import { components } from 'config/copy/components';
import { PressableWithAnalytics } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { Platform } from 'react-native';
import { ToggleTrack } from './ToggleTrack';

type Props = {
  value: boolean;
  onValueChange: () => void;
  /** Names the setting for screen readers. */
  label?: string;
  /** Scales the knob, not the track. */
  sizeScale?: number;
  analyticsElement?: string;
  testID?: string;
};

const labels = components.toggle.accessibilityLabel;

export function Toggle({
  value,
  onValueChange,
  label,
  sizeScale,
  analyticsElement,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const action = value ? labels.enabled : labels.disabled;

  return (
    <PressableWithAnalytics
      accessibilityRole="button"
      accessibilityLabel={label ? `${label}, ${action}` : action}
      // Browsers do not support `selected` on buttons, so in browsers only the label contains the
      // state.
      accessibilityState={Platform.OS === 'web' ? undefined : { selected: value }}
      accessibilityValue={Platform.OS === 'ios' ? { text: value ? '1' : '0' } : undefined}
      analyticsElement={analyticsElement}
      onPress={onValueChange}
      style={styles.area}
      testID={testID}
    >
      <ToggleTrack value={value} sizeScale={sizeScale} />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing }) => ({
  area: { alignSelf: 'flex-start', paddingVertical: spacing.sm },
}));
