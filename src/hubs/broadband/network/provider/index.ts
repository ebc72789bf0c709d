export { CorvaneProvider } from './CorvaneProvider';
export { selectHub } from './selectors';
export { useCorvContext } from './useCorvContext';
export { withoutForgotten } from './useForgottenDevices';
export { useHubPage } from './useHubPage';
export { usePlatformStatus } from './usePlatformStatus';
export { useWhichBroadbandHubQuery } from './useWhichBroadbandHubQuery';
