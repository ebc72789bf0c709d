import { createUuid } from 'helpers/createUuid';
import { recorder } from 'platform/simulation/recorder';
import type { Analytics, CollectConsent } from './port';

const note = (what: string, details: unknown) => recorder.note('analytics', what, details);

/** Records what the service would receive, and only what the customer has consented to. */
export function createAnalyticsRecorder(visitorId: string): Analytics {
  let collect: CollectConsent = 'p';
  let privacyStatus: 'opt-in' | 'opt-out' | undefined;
  const isOptedIn = () => (privacyStatus ? privacyStatus === 'opt-in' : collect === 'y');

  const track = (kind: string) => (name: string, context: object) => {
    if (isOptedIn()) note(kind, { name, context });
  };

  return {
    trackState: track('state'),
    trackAction: track('action'),
    sendExperienceEvent(xdmData) {
      if (isOptedIn() && collect === 'y') note('experienceEvent', xdmData);
    },
    setCollectConsent(val) {
      collect = val;
      note('consents', { consents: { collect: { val } } });
    },
    setPrivacyStatus(status) {
      privacyStatus = status;
      note('privacyStatus', status);
    },
    startAssuranceSession: (url) => note('assuranceSession', url),
    getExperienceCloudId: async () => visitorId,
    getUrlVariables: async () => `adobe_mc=${encodeURIComponent(`MCMID=${visitorId}`)}`,
  };
}

// Without the service's kit, each run counts as a new visitor.
export const analytics = createAnalyticsRecorder(createUuid());
