import { extenderDetails } from 'config/copy/homeWifi/devices';
import { BroadbandConnectionStatus } from 'core/gateway/schema';
import { Pause } from './Pause';
import type { DeviceRecord, Maybe } from './records';

export type ConnectionWord = 'online' | 'offline';

/** The statuses for which there is a status dot. */
export type Status = `${'' | 'paused-' | 'downtime-' | 'prioritised-'}${ConnectionWord}`;

export const toConnectionWord = (status: Maybe<BroadbandConnectionStatus>): ConnectionWord =>
  status === BroadbandConnectionStatus.Online ? 'online' : 'offline';

export const describeConnection = (word: ConnectionWord) => extenderDetails.status[word];

export const isDevicePaused = ({ pause }: DeviceRecord) => new Pause(pause).isPausedOrDowntime;

/**
 * Returns the status of a record from the gateway. Depends only on the device's own pause, unlike
 * `Device.status`.
 *
 * @reserved Agreed with the operator, but not used yet.
 */
export function getDeviceStatus(record: DeviceRecord): Status {
  const word = toConnectionWord(record.connection?.status);
  if (new Pause(record.pause).isDowntime) return `downtime-${word}`;
  return isDevicePaused(record) ? `paused-${word}` : word;
}
