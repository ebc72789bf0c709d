import { elements } from 'helpers/analyticsKeys';

const tile = (name: string, icon: string, analyticsElement: string) => ({
  /** Of the tile's pod on the activating page, and of its pod on the page of trays. */
  contentKey: `zuviz3.corv.hubActivation.tray.${name}`,
  icon,
  analyticsElement,
});

/** What the new hub will do, to read while waiting for it. */
export const gridTilesData = [
  tile('routerSignal', '.hubicon.svg', elements.routerSignal),
  tile('intelligentWifi', '.wifiIcon', elements.intelligentWifi),
  tile('wifiProtected', '.securityicon', elements.wifiProtected),
  tile('manageDevices', '.pauseicon', elements.manageDevices),
];
