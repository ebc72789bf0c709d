export { CorvaneProvider } from './CorvaneProvider';
export { selectHub } from './selectors';
export { useCorvContext } from './useCorvContext';
export { useHubPage } from './useHubPage';
export { usePlatformAnswer } from './usePlatformAnswer';
export { useWhichBroadbandHubQuery } from './useWhichBroadbandHubQuery';
