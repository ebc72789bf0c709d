export { getLeaveAlert, isUnsettled } from './getLeaveAlert';
export { type FormEdit, mergeEdit } from './mergeEdit';
export * as steps from './steps';
export { useFetch } from './useFetch';
export { useNetworkChange } from './useNetworkChange';
