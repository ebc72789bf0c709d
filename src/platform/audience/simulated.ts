import { recorder } from 'platform/simulation/recorder';
import type { Audience, AudienceResult } from './port';

let isAllowed = () => false;

async function send(what: string, details: unknown): Promise<AudienceResult> {
  if (!isAllowed()) return { status: 'SUCCESS', message: 'Held back for want of consent' };
  recorder.note('audience', what, details);
  return { status: 'SUCCESS', message: 'Sent' };
}

/** Records what would have been sent. */
export const audience: Audience = {
  async start({ use_consent }, hasConsent) {
    isAllowed = () => !use_consent || hasConsent();
    recorder.note('audience', 'start');
    return { status: 'SUCCESS', message: 'Started' };
  },
  setConsent: (consents) => send('setConsent', consents),
  setUserIdentities: (identities) => send('setUserIdentities', identities),
  setPageProperties: (properties) => send('setPageProperties', properties),
  setEventProperties: (name, properties) => send('setEventProperties', { name, properties }),
};
