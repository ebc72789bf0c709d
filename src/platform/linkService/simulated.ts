import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { recorder } from 'platform/simulation/recorder';
import { createOpenedLinks } from './createOpenedLinks';
import type { LinkService } from './port';

const openedLinks = createOpenedLinks();

export const reportOpenedLink = openedLinks.report;

const note = (what: string, details?: unknown) => recorder.note('linkService', what, details);

/** Follows only links that contain their path. */
export const linkService: LinkService = {
  start() {},
  open(link) {
    note('open', link);
    const path = getUrlOrUndefinedFromString(link)?.searchParams.get('$deeplink_path');
    reportOpenedLink(
      path
        ? { params: { '+clicked_branch_link': true, $deeplink_path: path } }
        : { error: 'Unknown link' },
    );
  },
  subscribe: openedLinks.subscribe,
  setRequestMetadata: (name, value) => note('requestMetadata', { [name]: value }),
  setIdentity: (id) => note('identity', id),
  clearPartnerParameters: () => note('clearPartnerParameters'),
  setTracking: (isOn) => note('tracking', isOn),
};
