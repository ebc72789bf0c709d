import type { Audience, AudienceResult } from './port';

const answer = (status: AudienceResult['status']) => async () => ({
  status,
  message: 'The audience kit is missing',
});

// No package exists for this service, and no native interface is agreed. Nothing is sent or kept.
export const audience: Audience = {
  start: answer('ERROR'),
  setConsent: answer('WARNING'),
  setUserIdentities: answer('WARNING'),
  setPageProperties: answer('WARNING'),
  setEventProperties: answer('WARNING'),
};
