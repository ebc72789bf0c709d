// Loaded as one bundle, so that no step of joining has to wait for a script.
export { JoinVIP } from '../join/JoinVIP';
export { VIPTermsAndConditionsModal } from '../join/VIPTermsAndConditionsModal';
export { VIPWelcomeModal } from '../join/VIPWelcomeModal';
export { VipSuccessNavigator } from './VipSuccessNavigator';
