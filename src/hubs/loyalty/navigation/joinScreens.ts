// Joining arrives in one piece, so that nobody waits for a script between its steps.
export { JoinVIP } from '../join/JoinVIP';
export { VIPTermsAndConditionsModal } from '../join/VIPTermsAndConditionsModal';
export { VIPWelcomeModal } from '../join/VIPWelcomeModal';
export { VipSuccessNavigator } from './VipSuccessNavigator';
