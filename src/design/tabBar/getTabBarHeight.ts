/** On these screens the long names of six tabs need a second line. */
export const isSmallDevice = (windowWidth: number) => windowWidth <= 380;

type Facts = {
  windowWidth: number;
  bottomInset: number;
  isSmartHomeEnabled: boolean;
  heights: { tabBar: number; smallDeviceTabBar: number };
};

export function getTabBarHeight({ windowWidth, bottomInset, isSmartHomeEnabled, heights }: Facts) {
  const isTall = isSmallDevice(windowWidth) && isSmartHomeEnabled;
  return (isTall ? heights.smallDeviceTabBar : heights.tabBar) + bottomInset / 2;
}
