import { type IconDrawing, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';

type Props = PressableWithAnalyticsProps & {
  side: 'left' | 'right';
  Icon: IconDrawing;
  iconTestID: string;
};

/** Renders an icon button at the left or right end of a header. */
export function HeaderButton({ side, Icon, iconTestID, ...pressable }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics {...pressable} opacity style={[styles.button, styles[side]]}>
      <ThemedIcon Icon={Icon} size={24} testID={iconTestID} />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ accessibility, spacing }) => ({
  // Above the title, whose margins would cover the button if the title is long.
  button: { ...accessibility.touchableArea, position: 'absolute', zIndex: 1 },
  left: { left: spacing.xs },
  right: { right: spacing.xs },
}));
