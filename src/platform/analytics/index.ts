import { createUuid } from 'helpers/createUuid';
import type { Analytics } from './port';

// Until the service's own kit is installed, each run counts as a visitor of its own.
const visitorId = createUuid();

export const analytics: Analytics = {
  getExperienceCloudId: async () => visitorId,
  getUrlVariables: async () => `adobe_mc=${encodeURIComponent(`MCMID=${visitorId}`)}`,
};
