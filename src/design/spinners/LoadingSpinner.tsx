import { components } from 'config/copy/components';
import { useIsFontScaled, useTheme } from 'design/theme';
import { ActivityIndicator, type ColorValue } from 'react-native';

type Props = { animating?: boolean; color?: ColorValue };

export function LoadingSpinner({ animating = true, color }: Props) {
  const { colors } = useTheme();
  const isLarge = useIsFontScaled();
  return (
    <ActivityIndicator
      accessibilityLabel={components.loading.accessibilityLabel}
      animating={animating}
      // Browsers would still announce the empty element that a stopped spinner leaves behind.
      aria-hidden={!animating}
      color={color ?? colors.grey70}
      size={isLarge ? 'large' : 'small'}
      testID="loading-spinner"
    />
  );
}
