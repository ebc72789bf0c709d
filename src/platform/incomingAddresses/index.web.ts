import { buildSettings } from 'platform/buildSettings';
import { createLoop } from './createLoop';
import type { IncomingAddresses } from './port';

// Read now: the address follows the customer from place to place.
const path = (location.pathname + location.search).slice(1);
const isFollowedLink =
  location.pathname !== '/' &&
  performance
    .getEntriesByType('navigation')
    .some((entry) => entry instanceof PerformanceNavigationTiming && entry.type === 'navigate');

export const incomingAddresses: IncomingAddresses = {
  ...createLoop(),
  // A path of the app stands for the same path of the operator's site. A reload is no link.
  getLaunchAddress: async () => (isFollowedLink ? buildSettings.ORVO_URL_ORIGIN + path : null),
};
