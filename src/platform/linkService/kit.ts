import branch from 'react-native-branch';
import { createOpenedLinks } from './createOpenedLinks';
import type { LinkService } from './port';

// One subscription for good. The kit tells the link that launched the app only to its first
// subscriber, and goes on calling one that has left before then.
const openedLinks = createOpenedLinks();
branch.subscribe(({ error, params }) => {
  // It also tells of each return to the app, which must not displace a link that still waits.
  if (error || params?.['+clicked_branch_link']) openedLinks.report({ error, params });
});

export const linkService: LinkService = {
  open: (link) => branch.openURL(link, { newActivity: true }),
  subscribe: openedLinks.subscribe,
  setRequestMetadata: (name, value) => branch.setRequestMetadata(name, value),
  setIdentity: (id) => branch.setIdentity(id),
  clearPartnerParameters: () => branch.clearPartnerParameters(),
  setTracking: (isOn) => branch.disableTracking(!isOn),
};
