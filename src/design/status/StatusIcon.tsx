import { type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { HIDDEN_LONG_PRESS_DURATION } from 'design/theme';

export type IconLongPress = {
  onIconLongPress: () => void;
  accessibilityLabel: string;
  accessibilityHint: string;
};

type Props = { icon: IconDrawing; state: IconState; size: number; longPress?: IconLongPress };

const testID = 'status-layout-icon';

/** Renders an icon. With `longPress`, holding the icon runs a hidden action. */
export function StatusIcon({ icon, state, size, longPress }: Props) {
  if (!longPress) return <ThemedIcon Icon={icon} state={state} size={size} testID={testID} />;

  const { onIconLongPress, ...accessibility } = longPress;
  return (
    <PressableWithAnalytics
      {...accessibility}
      accessible
      accessibilityRole="button"
      analyticsElement={testID}
      delayLongPress={HIDDEN_LONG_PRESS_DURATION}
      onLongPress={onIconLongPress}
      testID={testID}
    >
      <ThemedIcon Icon={icon} state={state} size={size} />
    </PressableWithAnalytics>
  );
}
