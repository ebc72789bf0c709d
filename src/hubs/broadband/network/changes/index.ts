export { getLeaveAlert, isUnsettled } from './getLeaveAlert';
export { type FormEdit, mergeEdit, mergeLists } from './mergeEdit';
export * as steps from './steps';
export { useFetch } from './useFetch';
export { useNetworkChange } from './useNetworkChange';
export { useUpdateDevices } from './useUpdateDevices';
