export * as steps from './steps';
export { useFreshChange } from './useFreshChange';
export { useLookAtHub } from './useLookAtHub';
export { useNetworkChange } from './useNetworkChange';
