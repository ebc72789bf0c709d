export { CorvaneProvider } from './CorvaneProvider';
export { selectHub } from './selectors';
export { useCorvContext } from './useCorvContext';
export { withoutForgotten } from './useForgottenDevices';
export { useHubPage } from './useHubPage';
export { usePlatformAnswer } from './usePlatformAnswer';
export { useWhichBroadbandHubQuery } from './useWhichBroadbandHubQuery';
