export { getButtonsHeight, isSmallDevice } from './getTabBarHeight';
export { TabBarProvider, useTabBarContext } from './TabBarProvider';
export { useTabBarHeight } from './useTabBarHeight';
export { useToastsAboveTabBar } from './useToastsAboveTabBar';
export { useWithoutTabBarMargin } from './useWithoutTabBarMargin';
