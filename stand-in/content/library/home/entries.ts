import { link, type PodDraft } from '../../editor';

/** The Protect tab also uses this pod: its button contains the address of the tab's web page. */
export const protectEntry: Record<string, PodDraft> = {
  'zuviz3.orvoProtect': {
    heading: 'Orvo Protect',
    sub_heading: 'Home insurance quotes, cover and claims, all in one place.',
    picture: 'shieldSpot',
    buttons: { '.currentlyProtect': ['Find out more', link.site('/protect')] },
  },
};

export const entries: Record<string, PodDraft> = {
  'zuviz3.orderTrackingTile': {
    heading: 'Your orders and visits',
    sub_heading: 'See what happens next, and when.',
    buttons: { '.cta': ['Track your order', link.site('/myorders')] },
  },
  ...protectEntry,
};
