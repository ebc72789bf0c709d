import { elements } from 'helpers/analyticsKeys';

const tile = (name: string, icon: string, analyticsElement: string) => ({
  /** The key of two content pods: the tile itself, and the details that it opens. */
  contentKey: `zuviz3.corv.hubActivation.tray.${name}`,
  icon,
  analyticsElement,
});

/** The benefits of the new hub, shown while the customer waits for it. */
export const gridTilesData = [
  tile('routerSignal', '.hubicon.svg', elements.routerSignal),
  tile('intelligentWifi', '.wifiIcon', elements.intelligentWifi),
  tile('wifiProtected', '.securityicon', elements.wifiProtected),
  tile('manageDevices', '.pauseicon', elements.manageDevices),
];
