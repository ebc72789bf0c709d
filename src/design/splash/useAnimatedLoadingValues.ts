import { getDisplaySize, useTheme, useWindowSize } from 'design/theme';
import { Platform } from 'react-native';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLogoMovement } from './getLogoMovement';

export function useAnimatedLoadingValues() {
  const { header } = useTheme();
  const { top: topInset } = useSafeAreaInsets();
  // The logo's position depends on the whole display. Re-render when the window size changes.
  useWindowSize();
  const { top, bottom } = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

  return getLogoMovement(
    { os: Platform.OS, screen: getDisplaySize(), topInset, barsHeight: top + bottom },
    header,
  );
}
