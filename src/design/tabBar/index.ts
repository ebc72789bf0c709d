export { getButtonsHeight, isSmallDevice } from './getTabBarHeight';
export { useTabBarHeight } from './useTabBarHeight';
export { useToastsAboveTabBar } from './useToastsAboveTabBar';
