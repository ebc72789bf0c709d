import type { ScreenName } from 'design/navigation';
import { hubs } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { HubScreen } from './HubScreen';
import type { TabScreens } from './useGranularMaintenanceMode';

type Facts = { isUKCustomer: boolean; isSmartHomeEnabled: boolean };

type Tab = {
  name: ScreenName;
  title: HubScreen;
  hub: string;
  screen: keyof TabScreens;
  isShown?: (facts: Facts) => boolean;
};

const tabs: readonly Tab[] = [
  {
    name: ScreenNames.HOME_NAVIGATOR,
    title: HubScreen.Home,
    hub: hubs.home,
    screen: 'HomeTab',
  },
  {
    name: ScreenNames.TV_NAVIGATOR,
    title: HubScreen.TV,
    hub: hubs.tv,
    screen: 'TvTab',
  },
  {
    name: ScreenNames.BROADBAND_NAVIGATOR,
    title: HubScreen.Broadband,
    hub: hubs.broadband,
    screen: 'BroadbandTab',
  },
  {
    name: ScreenNames.MOBILE_NAVIGATOR,
    title: HubScreen.Mobile,
    hub: hubs.mobile,
    screen: 'MobileTab',
  },
  {
    name: ScreenNames.SMART_HOME_NAVIGATOR,
    title: HubScreen.SMART_HOME,
    hub: hubs.smartHome,
    screen: 'SmartHomeTab',
    isShown: ({ isUKCustomer, isSmartHomeEnabled }) => isUKCustomer && isSmartHomeEnabled,
  },
  {
    name: ScreenNames.PROTECT_NAVIGATOR,
    title: HubScreen.PROTECT,
    hub: hubs.protect,
    screen: 'ProtectTab',
    isShown: ({ isUKCustomer, isSmartHomeEnabled }) => isUKCustomer && !isSmartHomeEnabled,
  },
  {
    name: ScreenNames.VIP_SCREENS_NAVIGATOR,
    title: HubScreen.VIP,
    hub: hubs.vip,
    screen: 'VipTab',
  },
];

export const getTabs = (facts: Facts) => tabs.filter(({ isShown }) => !isShown || isShown(facts));
