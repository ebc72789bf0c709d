export * as steps from './steps';
export { useNetworkChange } from './useNetworkChange';
