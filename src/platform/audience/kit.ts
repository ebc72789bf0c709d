import type { Audience, AudienceResult } from './port';

const answer = (status: AudienceResult['status']) => async () => ({
  status,
  message: 'The audience kit is missing',
});

// A stub that sends and stores nothing, because this service has no package and no agreed native
// interface.
export const audience: Audience = {
  start: answer('ERROR'),
  setConsent: answer('WARNING'),
  setUserIdentities: answer('WARNING'),
  setPageProperties: answer('WARNING'),
  setEventProperties: answer('WARNING'),
};
