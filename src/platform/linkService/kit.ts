import { wasRestarted } from 'platform/restart';
import branch from 'react-native-branch';
import { createOpenedLinks } from './createOpenedLinks';
import type { LinkService } from './port';

const openedLinks = createOpenedLinks();

export const linkService: LinkService = {
  // Subscribe once and never unsubscribe. The kit reports the link that started the app only to its
  // first subscriber, and keeps calling that one even after it has unsubscribed.
  async start() {
    // After a restart of the scripts, the kit would report the last link again.
    if (await wasRestarted) branch.skipCachedEvents();
    branch.subscribe(({ error, params }) => {
      // The kit also reports each return to the app.
      if (error || params?.['+clicked_branch_link']) openedLinks.report({ error, params });
    });
  },
  open: (link) => branch.openURL(link, { newActivity: true }),
  subscribe: openedLinks.subscribe,
  setRequestMetadata: (name, value) => branch.setRequestMetadata(name, value),
  setIdentity: (id) => branch.setIdentity(id),
  clearPartnerParameters: () => branch.clearPartnerParameters(),
  setTracking: (isOn) => branch.disableTracking(!isOn),
};
