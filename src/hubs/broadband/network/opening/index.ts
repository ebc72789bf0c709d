export { useConnectDevice } from './useConnectDevice';
export { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';
