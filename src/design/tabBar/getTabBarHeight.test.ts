import { getTabBarHeight } from './getTabBarHeight';

const heights = { tabBar: 70, smallDeviceTabBar: 84 };

test.each([
  [380, true, 34, 101],
  [381, true, 34, 87],
  [380, false, 0, 70],
  [381, true, 48, 118],
])(
  'returns the tab bar height for a width of %i, with smart home: %s',
  (windowWidth, isSmartHomeEnabled, bottomInset, height) => {
    const facts = { windowWidth, isSmartHomeEnabled, bottomInset, heights };
    expect(getTabBarHeight(facts)).toBe(height);
  },
);
