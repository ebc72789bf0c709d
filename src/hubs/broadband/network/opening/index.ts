export { putBeneathFlow, useHubScreenBeneath } from './beneathTheFlow';
export { useAskBeforeClosing } from './useAskBeforeClosing';
export { useConnectDevice } from './useConnectDevice';
export { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';
export { useRedirect } from './useRedirect';
