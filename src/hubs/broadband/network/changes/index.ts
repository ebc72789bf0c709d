export { getLeaveAlert } from './getLeaveAlert';
export { type FormEdit, mergeEdit } from './mergeEdit';
export * as steps from './steps';
export { useFetch } from './useFetch';
export { useFetchHub } from './useFetchHub';
export { useFreshChange } from './useFreshChange';
export { useIsResultUnknown } from './useIsResultUnknown';
export { useNetworkChange } from './useNetworkChange';
