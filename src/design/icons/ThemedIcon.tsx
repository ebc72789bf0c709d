import { useFontScale, useTheme } from 'design/theme';
import type { IconDrawing, IconProps } from './createIcon';
import { type IconState, iconStates } from './iconStates';

type Props = Omit<IconProps, 'color'> & {
  Icon: IconDrawing;
  state?: IconState;
  /** Grows with the user's text without a limit. */
  isScalable?: boolean;
};

export function ThemedIcon({ Icon, size, state = 'default', isScalable = false, ...rest }: Props) {
  const { colors, typography } = useTheme();
  const fontScale = useFontScale();
  const scale = isScalable ? fontScale : Math.min(fontScale, typography.threshold.mediumFontScale);
  return <Icon {...rest} size={size * scale} color={colors[iconStates[state]]} />;
}
