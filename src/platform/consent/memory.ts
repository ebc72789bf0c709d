import { createConsent } from './createConsent';

export const consent = createConsent();
