export { CorvaneProvider } from './CorvaneProvider';
export { selectHub } from './selectors';
export { useCorvContext } from './useCorvContext';
export { withoutForgotten } from './useForgottenDevices';
export { useHubPage } from './useHubPage';
export { usePlatformStatus } from './usePlatformStatus';
export { useRefetchOnVisit } from './useRefetchOnVisit';
export { useWhichBroadbandHubQuery } from './useWhichBroadbandHubQuery';
