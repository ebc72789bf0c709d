/** On these screens the long names of six tabs need a second line. */
export const isSmallDevice = (windowWidth: number) => windowWidth <= 380;

const HOME_INDICATOR = 34;

/** Android's three buttons would cover the tabs' names. A home indicator lies below them. */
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
