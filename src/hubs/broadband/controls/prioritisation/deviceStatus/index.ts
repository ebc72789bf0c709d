export { DeviceDetailsProvider, useDeviceDetails } from './DeviceDetailsProvider';
export { DevicePriorityActionButton } from './DevicePriorityActionButton';
export { DeviceStatusMessage } from './DeviceStatusMessage';
