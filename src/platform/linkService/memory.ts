import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { recorder } from 'platform/recorder';
import type { LinkService, OpenedLink } from './port';

const listeners = new Set<(opened: OpenedLink) => void>();
let unheard: OpenedLink | undefined;

export function reportOpenedLink(opened: OpenedLink) {
  unheard = listeners.size === 0 ? opened : undefined;
  for (const listener of listeners) listener(opened);
}

const note = (what: string, details?: unknown) => recorder.note('linkService', what, details);

export const linkService: LinkService = {
  open(link) {
    note('open', link);
    const path = getUrlOrUndefinedFromString(link)?.searchParams.get('$deeplink_path');
    reportOpenedLink(
      path
        ? { params: { '+clicked_branch_link': true, $deeplink_path: path } }
        : { error: 'Unknown link' },
    );
  },
  subscribe(listener) {
    listeners.add(listener);
    if (unheard) reportOpenedLink(unheard);
    return () => listeners.delete(listener);
  },
  setRequestMetadata: (name, value) => note('requestMetadata', { [name]: value }),
  setIdentity: (id) => note('identity', id),
  clearPartnerParameters: () => note('clearPartnerParameters'),
  setTracking: (isOn) => note('tracking', isOn),
};
