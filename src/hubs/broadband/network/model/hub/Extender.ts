import { extenderDetails } from 'config/copy/homeWifi/devices';
import type { BroadbandWirelessExtenderConnectionPointType } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { Connection } from '../devices/Connection';
import { Devices } from '../devices/Devices';
import { ExtenderIcon } from '../devices/deviceIcons';
import type { ConnectionPointRecord, ExtenderRecord, HardwareRecord, Maybe } from '../records';
import { describeConnection, toConnectionWord } from '../status';

/** What a Wi-Fi pod is connected to: the hub or another pod. */
export class ConnectionPoint {
  readonly type?: BroadbandWirelessExtenderConnectionPointType;
  readonly extender: ConnectionPointRecord['extender'];

  constructor(record?: Maybe<ConnectionPointRecord>) {
    this.type = record?.type ?? undefined;
    this.extender = record?.extender ?? undefined;
  }
}

/** A Wi-Fi pod, which extends the Wi-Fi to more rooms. */
export class Extender {
  readonly hardwareDetails?: HardwareRecord;
  readonly reference: string;
  /** As the platform sends it, with escaped characters. Show customers `displayName` instead. */
  readonly name?: string;
  readonly connection: Connection;
  readonly devices: Devices;
  readonly connectionPoint: ConnectionPoint;
  readonly hasPreviouslyConnected?: boolean;
  readonly icon = ExtenderIcon;
  /** The name of the hub or pod that this pod is connected to. Set by `Extenders`. */
  connectedTo = '';

  constructor(record: ExtenderRecord) {
    this.hardwareDetails = record.hardwareDetails ?? undefined;
    this.reference = record.reference ?? '';
    this.name = record.name ?? undefined;
    this.connection = new Connection(record.connection);
    this.devices = new Devices(record.devices, {
      defaultConnectionPoint: record.name || extenderDetails.defaultName,
      isConnectedToExtender: true,
    });
    this.connectionPoint = new ConnectionPoint(record.connectionPoint);
    this.hasPreviouslyConnected = record.hasPreviouslyConnected ?? undefined;
  }

  setConnectedTo(name: string) {
    this.connectedTo = name;
  }

  get displayName() {
    return decodeCorvUnicodeString(this.name || extenderDetails.defaultName);
  }

  get isOnline() {
    return this.connection.isOnline;
  }

  get connectionStatus() {
    return toConnectionWord(this.connection.status);
  }

  get connectionDisplayStatus() {
    return describeConnection(this.connectionStatus);
  }

  /** True until the customer names the pod, because a new pod is named after its serial number. */
  get doesNameMatchSerialNumber() {
    return this.doesSerialNumberMatch(this.name);
  }

  doesSerialNumberMatch(serialNumber: Maybe<string>) {
    return !!serialNumber && this.hardwareDetails?.serialNumber === serialNumber;
  }
}
