import { deviceDetails } from 'config/copy/homeWifi/devices';
import type { HardwareRecord, Maybe } from '../records';

export class HardwareDetails {
  static readonly HOMEHUBNOVA = 'HOMEHUBNOVA';
  static readonly ZTR40HUB = 'ZTR40';

  readonly firmwareVersion?: string;
  readonly hardwareVersion?: string;
  readonly modelName?: string;
  readonly serialNumber?: string;
  readonly vendor?: string;
  readonly isFirmwareSupported?: boolean;

  constructor(record?: Maybe<HardwareRecord>) {
    this.firmwareVersion = record?.firmwareVersion ?? undefined;
    this.hardwareVersion = record?.hardwareVersion ?? undefined;
    this.modelName = record?.modelName ?? undefined;
    this.serialNumber = record?.serialNumber ?? undefined;
    this.vendor = record?.vendor ?? undefined;
    this.isFirmwareSupported = record?.isFirmwareSupported ?? undefined;
  }

  /** The name under which the model is sold, or undefined if it has none. */
  get modelDisplayName(): string | undefined {
    if (this.modelName === HardwareDetails.HOMEHUBNOVA) return deviceDetails.orvoAmpleHub;
    if (this.modelName === HardwareDetails.ZTR40HUB) return deviceDetails.orvoVelocorPlusHub;
    return undefined;
  }
}
