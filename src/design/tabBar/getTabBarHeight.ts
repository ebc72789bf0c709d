/** True if the screen is so narrow that the labels of six tabs need a second line. */
export const isSmallDevice = (windowWidth: number) => windowWidth <= 380;

const HOME_INDICATOR = 34;

/**
 * Returns the height of Android's three navigation buttons, which would cover the tab labels. A
 * home indicator is thinner and fits below the labels, so it counts as 0.
 */
export const getButtonsHeight = (bottomInset: number) =>
  bottomInset > HOME_INDICATOR ? bottomInset : 0;

type Facts = {
  windowWidth: number;
  bottomInset: number;
  isSmartHomeEnabled: boolean;
  heights: { tabBar: number; smallDeviceTabBar: number };
};

export function getTabBarHeight({ windowWidth, bottomInset, isSmartHomeEnabled, heights }: Facts) {
  const isTall = isSmallDevice(windowWidth) && isSmartHomeEnabled;
  const height = isTall ? heights.smallDeviceTabBar : heights.tabBar;
  return height + (getButtonsHeight(bottomInset) || bottomInset / 2);
}
