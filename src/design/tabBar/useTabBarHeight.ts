import { KovaRemoteConfig } from 'config/remote';
import { useTheme, useWindowSize } from 'design/theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTabBarHeight } from './getTabBarHeight';

export function useTabBarHeight() {
  const { height: heights } = useTheme().tabBar;
  const { width: windowWidth } = useWindowSize();
  const { bottom: bottomInset } = useSafeAreaInsets();
  const isSmartHomeEnabled = KovaRemoteConfig.FEATURE_FLAG_ENABLE_SMART_HOME_TAB_BAR;
  return getTabBarHeight({ windowWidth, bottomInset, isSmartHomeEnabled, heights });
}
