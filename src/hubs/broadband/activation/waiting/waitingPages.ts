import { ScreenNames } from 'helpers/screens';

export const ACTIVATING_PAGE = 'zuviz3.corvHubActivating';

const forPack = (key: string, hasPack: boolean) => (hasPack ? key : `${key}.noWifiAmple`);

/** Returns the keys of all content pages that a customer can open before the hub is online. */
export const getWaitingPages = (hasWifiPack: boolean, isZtr40 = false) => ({
  activating: forPack(ACTIVATING_PAGE, hasWifiPack || isZtr40),
  trays: forPack('zuviz3.corvHubActivationTrays', hasWifiPack),
  help: ScreenNames.CORV_ACTIVATION_HELP_MODAL,
});
