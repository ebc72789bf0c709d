import { ScreenNames } from 'helpers/screens';

/** A path, or that of a navigator and those of its screens beneath it. */
export type Address = string | { path: string; screens: Record<string, Address> };

/** The places that have an address. */
export const deeplinkConfiguration = {
  // Whatever a link opens has the tabs beneath it.
  initialRouteName: ScreenNames.TAB_NAVIGATOR,
  screens: {
    [ScreenNames.TAB_NAVIGATOR]: {
      path: 'app/tab',
      screens: {
        [ScreenNames.HOME_NAVIGATOR]: 'home',
        [ScreenNames.TV_NAVIGATOR]: 'tv',
        [ScreenNames.BROADBAND_NAVIGATOR]: 'broadband',
        [ScreenNames.MOBILE_NAVIGATOR]: 'mobile',
        [ScreenNames.PROTECT_NAVIGATOR]: 'protect',
        [ScreenNames.SMART_HOME_NAVIGATOR]: 'smart-home',
        [ScreenNames.VIP_SCREENS_NAVIGATOR]: 'vip',
      },
    },
    [ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR]: 'app/myaccount',
  },
} satisfies { initialRouteName: string; screens: Record<string, Address> };
