import type { Device, Hub } from '../../../network/model';

/** Returns everything that determines whether a device can be prioritised. */
export const getDeviceFacts = (device: Device, hub: Hub) => ({
  reference: device.reference,
  deviceName: device.name,
  prioritisedDeviceName: hub.prioritisedDevice?.name,
  isConnectedToExtender: device.isConnectedToExtender,
  isOffline: !device.isOnline,
  isPrioritised: device.isPrioritised,
  isDowntimeActive: device.isDowntimeActive,
  isPaused: device.isPaused,
  isPrioritisableType: device.isPrioritisableType,
  isWiredConnection: device.isWiredConnection,
  isOtherDevicePrioritised: !device.isPrioritised && hub.hasPrioritisedDevice,
});

export type DeviceFacts = ReturnType<typeof getDeviceFacts> & {
  hasUserPrioritisedDevicesBefore: boolean;
};
