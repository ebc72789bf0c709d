import type { Audience, AudienceResult } from './port';

const answer = (status: AudienceResult['status']) => async () => ({
  status,
  message: 'The audience kit is missing',
});

// This service has no package and no agreed native interface. Nothing is sent or stored.
export const audience: Audience = {
  start: answer('ERROR'),
  setConsent: answer('WARNING'),
  setUserIdentities: answer('WARNING'),
  setPageProperties: answer('WARNING'),
  setEventProperties: answer('WARNING'),
};
