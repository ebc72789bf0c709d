import { deviceDetails, extenderDetails } from 'config/copy/homeWifi/devices';
import { BroadbandWirelessExtenderConnectionPointType as PointType } from 'core/gateway/schema';
import { BaseCollection } from 'helpers/BaseCollection';
import type { ExtenderRecord, List, Maybe } from '../records';
import { Extender } from './Extender';

export class Extenders extends BaseCollection<ExtenderRecord, Extender> {
  constructor(
    records?: Maybe<List<ExtenderRecord>>,
    { defaultConnectionPoint }: { defaultConnectionPoint?: string } = {},
  ) {
    super(Extender, records);
    if (defaultConnectionPoint) this.setAllConnectionPoints(defaultConnectionPoint);
  }

  setAllConnectionPoints(hubName: string) {
    for (const pod of this.all) {
      const { type, extender } = pod.connectionPoint;
      // With an Ample hub, a pod connected to another pod is also shown as connected to the hub.
      const showsHub = hubName === deviceDetails.orvoAmpleHub || type === PointType.Hub;
      pod.setConnectedTo(showsHub ? hubName : extender?.name || extenderDetails.defaultName);
    }
  }

  /**
   * Finds a Wi-Fi pod by its reference or its serial number. The serial number identifies a pod
   * that was selected before the hub had registered it.
   */
  findByReferenceOrSerial(id: Maybe<string>) {
    return this.all.find((pod) => pod.reference === id || pod.doesSerialNumberMatch(id));
  }

  get allDevices() {
    return this.all.flatMap(({ devices }) => devices.all);
  }

  get onlineDevices() {
    return this.all.flatMap(({ devices }) => devices.onlineDevices);
  }

  get offlineDevices() {
    return this.all.flatMap(({ devices }) => devices.offlineDevices);
  }

  get assignedDevices() {
    return this.all.flatMap(({ devices }) => devices.assignedDevices);
  }

  get unassignedDevices() {
    return this.all.flatMap(({ devices }) => devices.unassignedDevices);
  }

  get prioritisableDevices() {
    return this.all.flatMap(({ devices }) => devices.prioritisable);
  }

  get hasOnlineExtenders() {
    return this.all.some(({ isOnline }) => isOnline);
  }

  get hasOfflineExtenders() {
    return this.all.some(({ isOnline }) => !isOnline);
  }

  get extenderIds() {
    return this.map(({ reference }) => reference);
  }

  get onlineExtenderIds() {
    return this.findAllBy('isOnline', true).map(({ reference }) => reference);
  }
}
