import { deviceState } from 'config/copy/homeWifi/devices';
import { BroadbandConnectionStatus, LanConnectionType } from 'core/gateway/schema';
import { isValid } from 'date-fns/isValid';
import { toTitleCase } from 'helpers/text';
import { toWallClock } from '../platformTime';
import type { ConnectionRecord, Maybe } from '../records';

/** How a device or pod is connected to the home network. */
export class Connection {
  readonly connectionType?: LanConnectionType;
  readonly hostname: string;
  readonly ipAddress: string;
  readonly lastConnected: string;
  readonly macAddress: string;
  readonly status: BroadbandConnectionStatus;
  private lastDate?: Date;

  constructor(record?: Maybe<ConnectionRecord>) {
    this.connectionType = record?.connectionType ?? undefined;
    this.hostname = record?.hostname ?? '';
    this.ipAddress = record?.ipAddress ?? '';
    this.lastConnected = record?.lastConnected ?? '';
    this.macAddress = record?.macAddress ?? '';
    this.status = record?.status ?? BroadbandConnectionStatus.Offline;
  }

  get isOnline() {
    return this.status === BroadbandConnectionStatus.Online;
  }

  get isWiredConnection() {
    return this.connectionType === LanConnectionType.Wired;
  }

  get connectionTypeDisplay() {
    return (this.isOnline && toTitleCase(this.connectionType)) || deviceState.notApplicable;
  }

  /**
   * For sorting only. Visible text is based on `lastConnected`. Kept, because each comparison of a
   * sort reads it and phones read dates slowly.
   */
  get lastConnectedDate() {
    this.lastDate ??= toWallClock(this.lastConnected);
    return this.lastDate;
  }

  get hasDisconnected() {
    return isValid(this.lastConnectedDate);
  }
}
