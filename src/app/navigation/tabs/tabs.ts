import { hubs } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { loadHub } from '../loadHub';
import { HubScreen } from './HubScreen';

type Facts = { isUKCustomer: boolean; isSmartHomeEnabled: boolean };

const tabs = [
  {
    name: ScreenNames.HOME_NAVIGATOR,
    title: HubScreen.Home,
    hub: hubs.home,
    component: loadHub(() => import('hubs/home/HomeNavigator'), 'HomeNavigator'),
  },
  {
    name: ScreenNames.TV_NAVIGATOR,
    title: HubScreen.TV,
    hub: hubs.tv,
    component: loadHub(() => import('hubs/tv/TVNavigator'), 'TVNavigator'),
  },
  {
    name: ScreenNames.BROADBAND_NAVIGATOR,
    title: HubScreen.Broadband,
    hub: hubs.broadband,
    component: loadHub(() => import('hubs/broadband/BroadbandNavigator'), 'BroadbandNavigator'),
  },
  {
    name: ScreenNames.MOBILE_NAVIGATOR,
    title: HubScreen.Mobile,
    hub: hubs.mobile,
    component: loadHub(() => import('hubs/mobile/MobileNavigator'), 'MobileNavigator'),
  },
  {
    name: ScreenNames.SMART_HOME_NAVIGATOR,
    title: HubScreen.SMART_HOME,
    hub: hubs.smartHome,
    component: loadHub(() => import('hubs/smart-home/SmartHomeNavigator'), 'SmartHomeNavigator'),
    isShown: ({ isUKCustomer, isSmartHomeEnabled }: Facts) => isUKCustomer && isSmartHomeEnabled,
  },
  {
    name: ScreenNames.PROTECT_NAVIGATOR,
    title: HubScreen.PROTECT,
    hub: hubs.protect,
    component: loadHub(() => import('hubs/smart-home/ProtectNavigator'), 'ProtectNavigator'),
    isShown: ({ isUKCustomer, isSmartHomeEnabled }: Facts) => isUKCustomer && !isSmartHomeEnabled,
  },
  {
    name: ScreenNames.VIP_SCREENS_NAVIGATOR,
    title: HubScreen.VIP,
    hub: hubs.vip,
    component: loadHub(() => import('hubs/loyalty/VIPScreensNavigator'), 'VIPScreensNavigator'),
  },
];

export const getTabs = (facts: Facts) => tabs.filter(({ isShown }) => !isShown || isShown(facts));
