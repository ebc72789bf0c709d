import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRemoteSetting } from 'config/remote';
import { useGate } from 'core/changes/useGate';
import { ScreenBoundary } from 'design/navigation/ScreenBoundary';
import { getButtonsHeight, useTabBarHeight } from 'design/tabBar';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { hubs } from 'helpers/analyticsKeys';
import { memo } from 'helpers/memo';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { HomeNavigator } from 'hubs/home/navigation/HomeNavigator';
import type { RefObject } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { getSharedScreens } from '../dynamicScreens';
import { loadHub } from '../loadHub';
import { usePrefetch } from '../usePrefetch';
import { getShouldHideTabBar } from './getShouldHideTabBar';
import { getTabWidth } from './getTabWidth';
import { TabBarButton } from './TabBarButton';
import { getTabs } from './tabs';
import { useGranularMaintenanceMode } from './useGranularMaintenanceMode';
import { useTabPress } from './useTabPress';
import { useVipBadge } from './useVipBadge';

const { Navigator, Screen } = createBottomTabNavigator();

const lazyHubs = {
  TvTab: loadHub(() => import('hubs/tv/navigation/TVNavigator'), 'TVNavigator'),
  BroadbandTab: loadHub(
    () => import('hubs/broadband/navigation/BroadbandNavigator'),
    'BroadbandNavigator',
  ),
  MobileTab: loadHub(() => import('hubs/mobile/navigation/MobileNavigator'), 'MobileNavigator'),
  ProtectTab: loadHub(
    () => import('hubs/smart-home/navigation/ProtectNavigator'),
    'ProtectNavigator',
  ),
  SmartHomeTab: loadHub(
    () => import('hubs/smart-home/navigation/SmartHomeNavigator'),
    'SmartHomeNavigator',
  ),
  VipTab: loadHub(
    () => import('hubs/loyalty/navigation/VIPScreensNavigator'),
    'VIPScreensNavigator',
  ),
};

const hubScreens = {
  // Imported directly, unlike the other hubs, because nearly every start opens Home.
  HomeTab: () => <HomeNavigator sharedScreens={getSharedScreens()} />,
  ...lazyHubs,
};

const prefetchedHubs = Object.values(lazyHubs);

// In a browser, `enableScreens` removes hidden tabs from the keyboard's tab order.
if (Platform.OS === 'web') enableScreens();

type Props = {
  isUKCustomer: boolean;
  /** Keeps the name of the open tab for the next time that the tabs mount. */
  lastTab: RefObject<string | undefined>;
};

/** Memoised, because rendering six hubs is slow. */
export const HubTabs = memo(function HubTabs({ isUKCustomer, lastTab }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width: windowWidth } = useWindowSize();
  const height = useTabBarHeight();
  const paddingBottom = getButtonsHeight(useSafeAreaInsets().bottom);
  const trackTabPress = useTabPress();
  const vipBadge = useVipBadge();
  const screens = useGranularMaintenanceMode(hubScreens);
  usePrefetch(prefetchedHubs);

  const isSmartHomeEnabled = useGate(useRemoteSetting('FEATURE_FLAG_ENABLE_SMART_HOME_TAB_BAR'));
  const tabs = getTabs({ isUKCustomer, isSmartHomeEnabled });

  return (
    <Navigator
      // In a browser, back returns to the previous tab. On phones, back returns to the first tab.
      backBehavior={Platform.OS === 'web' ? 'fullHistory' : 'firstRoute'}
      initialRouteName={lastTab.current}
      screenListeners={({ route }) => ({
        focus: () => {
          lastTab.current = route.name;
        },
      })}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {tabs.map(({ name, title, hub, screen }, index) => (
        <Screen
          key={name}
          name={name}
          component={screens[screen]}
          options={({ route }) => ({
            title,
            tabBarAccessibilityLabel: `${title}, ${index + 1} of ${tabs.length}`,
            tabBarButtonTestID: `${toAnalyticsElement(title)}-navbar-tab`,
            tabBarButton: (button) => (
              <TabBarButton
                {...button}
                title={title}
                hasBadge={hub === hubs.vip && vipBadge.isShown}
              />
            ),
            tabBarItemStyle: {
              flex: getTabWidth({
                windowWidth,
                tabCount: tabs.length,
                tabLabel: title,
                isSmartHomeEnabled,
              }),
            },
            // The tab bar floats above the screen, unless a full-screen flow hides it.
            sceneStyle: { marginBottom: getShouldHideTabBar(route) ? 0 : height },
            tabBarStyle: [
              styles.bar,
              { height, paddingBottom, display: getShouldHideTabBar(route) ? 'none' : 'flex' },
            ],
          })}
          listeners={{
            tabPress: () => {
              trackTabPress(hub);
              if (hub === hubs.vip) vipBadge.dismiss();
            },
          }}
        />
      ))}
    </Navigator>
  );
});

const createStyles = themed(({ colors, shadows }) => ({
  bar: {
    position: 'absolute',
    borderTopWidth: 0,
    backgroundColor: colors.mainBackground,
    ...shadows.tabBar,
  },
}));
