import { extenderDetails } from 'config/copy/homeWifi/devices';
import type { BroadbandWirelessExtenderConnectionPointType } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { Connection } from '../devices/Connection';
import { Devices } from '../devices/Devices';
import { ExtenderIcon } from '../devices/deviceIcons';
import type { ConnectionPointRecord, ExtenderRecord, HardwareRecord, Maybe } from '../records';
import { describeConnection, toConnectionWord } from '../status';

/** What a pod hangs on: the hub, or another pod. */
export class ConnectionPoint {
  readonly type?: BroadbandWirelessExtenderConnectionPointType;
  readonly extender: ConnectionPointRecord['extender'];

  constructor(record?: Maybe<ConnectionPointRecord>) {
    this.type = record?.type ?? undefined;
    this.extender = record?.extender ?? undefined;
  }
}

/** A pod, which carries the Wi-Fi further into the home. */
export class Extender {
  readonly hardwareDetails?: HardwareRecord;
  readonly reference: string;
  /** As the platform sends it. People read `displayName`. */
  readonly name?: string;
  readonly connection: Connection;
  readonly devices: Devices;
  readonly connectionPoint: ConnectionPoint;
  readonly hasPreviouslyConnected?: boolean;
  readonly icon = ExtenderIcon;
  /** The name of what it hangs on, which its hub sets. */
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

  /** A pod bears its serial number until the customer names it. */
  get doesNameMatchSerialNumber() {
    return this.doesSerialNumberMatch(this.name);
  }

  doesSerialNumberMatch(serialNumber: Maybe<string>) {
    return !!serialNumber && this.hardwareDetails?.serialNumber === serialNumber;
  }
}
