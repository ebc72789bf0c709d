import { useFontScale, useTheme } from 'design/theme';
import { memo } from 'helpers/memo';
import type { IconDrawing, IconProps } from './createIcon';
import { type IconState, iconStates } from './iconStates';

type Props = Omit<IconProps, 'color'> & {
  Icon: IconDrawing;
  state?: IconState;
  /** Lets the icon grow with the user's text size without a limit. */
  isScalable?: boolean;
};

// Memoised, because rendering the drawing is slow and its props seldom change.
export const ThemedIcon = memo(function ThemedIcon(props: Props) {
  const { Icon, size, state = 'default', isScalable = false, ...rest } = props;
  const { colors, typography } = useTheme();
  const fontScale = useFontScale();
  const scale = isScalable ? fontScale : Math.min(fontScale, typography.threshold.mediumFontScale);
  return <Icon {...rest} size={size * scale} color={colors[iconStates[state]]} />;
});
