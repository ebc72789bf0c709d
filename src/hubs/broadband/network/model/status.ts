import { extenderDetails } from 'config/copy/homeWifi/devices';
import { BroadbandConnectionStatus } from 'core/gateway/schema';
import { Pause } from './Pause';
import type { DeviceRecord, Maybe } from './records';

export type ConnectionWord = 'online' | 'offline';

/** What a status dot can show. */
export type Status = `${'' | 'paused-' | 'downtime-' | 'prioritised-'}${ConnectionWord}`;

export const toConnectionWord = (status: Maybe<BroadbandConnectionStatus>): ConnectionWord =>
  status === BroadbandConnectionStatus.Online ? 'online' : 'offline';

export const describeConnection = (word: ConnectionWord) => extenderDetails.status[word];

export const isDevicePaused = ({ pause }: DeviceRecord) => new Pause(pause).isPausedOrDowntime;

/** For a plain record, which is judged by its own pause alone. A `Device` has its `status`. */
export function getDeviceStatus(record: DeviceRecord): Status {
  const word = toConnectionWord(record.connection?.status);
  if (new Pause(record.pause).isDowntime) return `downtime-${word}`;
  return isDevicePaused(record) ? `paused-${word}` : word;
}
