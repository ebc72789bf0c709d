export { getButtonsHeight, isSmallDevice } from './getTabBarHeight';
export { TabBarProvider, useTabBarContext } from './TabBarProvider';
export { useTabBarHeight } from './useTabBarHeight';
export { useWithoutTabBarMargin } from './useWithoutTabBarMargin';
