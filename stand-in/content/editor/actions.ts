import type { ExitDialog } from 'webPages/actions/urlAction';
import { link } from './link';
import { publish } from './publish';

/**
 * Returns the same address for production and for the test environment. A path is completed to an
 * address on the operator's site.
 */
function addresses(address: string) {
  const url = address.startsWith('/') ? link.site(address) : address;
  return { url, e05_url: url };
}

/** The possible targets of a call to action. */
export const opens = {
  inApp: (address: string) => ({ url_internal: addresses(address) }),
  inBrowser: (address: string, exit_dialog?: ExitDialog) => ({
    url_external: { ...addresses(address), exit_dialog },
  }),
  article: (orvo_id: string) => ({ article: { article: [{ orvo_id }] } }),
  journey: (orvo_id: string) => ({ journey: { journey: [{ orvo_id }] } }),
};

type ActionDraft = [title: string, open?: object];

/**
 * Publishes calls to action. The keys are the ids by which the gateway and the app request them.
 */
export const actions = (drafts: Record<string, ActionDraft>) =>
  publish(
    'appAction',
    Object.entries(drafts).map(([orvo_id, [title, open]]) => ({
      orvo_id,
      title,
      action: { open: open ? [open] : [] },
    })),
  );
