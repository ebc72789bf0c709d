import { buildSettings } from 'platform/buildSettings';
import { createLoop } from './createLoop';
import type { IncomingAddresses } from './port';

// Read the page's address when the app starts, because it changes as the customer navigates.
const path = (location.pathname + location.search).slice(1);
const isFollowedLink =
  location.pathname !== '/' &&
  performance
    .getEntriesByType('navigation')
    .some((entry) => entry instanceof PerformanceNavigationTiming && entry.type === 'navigate');

export const incomingAddresses: IncomingAddresses = {
  ...createLoop(),
  // Each path of the app stands for the same path on the operator's site. A reload does not count
  // as a link.
  getLaunchAddress: async () => (isFollowedLink ? buildSettings.ORVO_URL_ORIGIN + path : null),
};
