export { setScreenBehindFlow, useReturnToHubScreen } from './screenBehindFlow';
export { useConfirmBeforeClosing } from './useConfirmBeforeClosing';
export { useConnectDevice } from './useConnectDevice';
export { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';
