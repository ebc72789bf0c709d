import type { DeviceFacts } from './deviceFacts';

/** The keys of CMS sections on the device page. */
const contentKeys = {
  PRIORITISED_OFFLINE: 'prioritised-offline',
  PRIORITISED_WIRED_CONNECTION: 'prioritised-wired',
  PRIORITISED_PAUSED: 'prioritised-paused',
  PRIORITISED_DOWNTIME: 'prioritised-downtime',
  NOT_PRIORITISABLE_OFFLINE: 'not-prioritisable-offline',
  NOT_PRIORITISABLE_WIRED_CONNECTION: 'not-prioritisable-wired-connection',
  NOT_PRIORITISABLE_TYPE: 'not-prioritisable-type',
  OTHER_DEVICE_PRIORITISED: 'other-device-prioritised',
  DOWNTIME_ACTIVE: 'downtime-active',
} as const;

/**
 * Returns the section that explains why the priority has no effect, or why the device cannot be
 * prioritised. The first match wins.
 */
export function decideStatusMessage(device: DeviceFacts) {
  if (device.isPrioritised) {
    if (device.isOffline) return contentKeys.PRIORITISED_OFFLINE;
    if (device.isWiredConnection) return contentKeys.PRIORITISED_WIRED_CONNECTION;
    if (device.isPaused) return contentKeys.PRIORITISED_PAUSED;
    if (device.isDowntimeActive) return contentKeys.PRIORITISED_DOWNTIME;
  }
  if (device.isOffline) return contentKeys.NOT_PRIORITISABLE_OFFLINE;
  if (device.isWiredConnection) return contentKeys.NOT_PRIORITISABLE_WIRED_CONNECTION;
  if (!device.isPrioritisableType) return contentKeys.NOT_PRIORITISABLE_TYPE;
  if (device.isOtherDevicePrioritised) return contentKeys.OTHER_DEVICE_PRIORITISED;
  return device.isDowntimeActive ? contentKeys.DOWNTIME_ACTIVE : null;
}
