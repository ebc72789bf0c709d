export { mutationErrorAlertDialog } from './mutationErrorAlertDialog';
export * as steps from './steps';
export { useNetworkChange } from './useNetworkChange';
