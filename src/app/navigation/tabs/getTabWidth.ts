import { isSmallDevice } from 'design/tabBar/getTabBarHeight';
import { HubScreen } from './HubScreen';

const LEAST_BROADBAND_WIDTH = 65;
const SMART_HOME_WIDTH = 74;

type Bar = {
  windowWidth: number;
  tabCount: number;
  tabLabel: HubScreen;
  isSmartHomeEnabled?: boolean;
};

const share = (width: number, tabs: number) => Math.round((width * 10) / tabs) / 10;

/**
 * Returns the width of a tab. On narrow screens, tabs with long names get more than an equal share.
 */
export function getTabWidth({ windowWidth, tabCount, tabLabel, isSmartHomeEnabled = false }: Bar) {
  const isSmall = isSmallDevice(windowWidth);
  const evenShare = windowWidth / tabCount;
  if (evenShare >= (isSmall ? LEAST_BROADBAND_WIDTH : SMART_HOME_WIDTH)) {
    return share(windowWidth, tabCount);
  }
  if (tabLabel === HubScreen.SMART_HOME && !isSmall) return SMART_HOME_WIDTH;

  const setsSmartHomeAside = isSmartHomeEnabled && tabCount === 6 && !isSmall;
  const rest = setsSmartHomeAside
    ? share(windowWidth - LEAST_BROADBAND_WIDTH - SMART_HOME_WIDTH, tabCount - 2)
    : share(windowWidth - LEAST_BROADBAND_WIDTH, tabCount - 1);
  return tabLabel === HubScreen.Broadband ? Math.max(LEAST_BROADBAND_WIDTH, rest) : rest;
}
