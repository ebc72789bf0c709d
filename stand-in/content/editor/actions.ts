import type { ExitDialog } from 'web/actions/urlAction';
import { link } from './link';
import { publish } from './publish';

/** A path is one of the operator's site. The test environment has the same pages. */
function addresses(address: string) {
  const url = address.startsWith('/') ? link.site(address) : address;
  return { url, e05_url: url };
}

/** What a call to action opens. */
export const opens = {
  inApp: (address: string) => ({ url_internal: addresses(address) }),
  inBrowser: (address: string, exit_dialog?: ExitDialog) => ({
    url_external: { ...addresses(address), exit_dialog },
  }),
  article: (orvo_id: string) => ({ article: { article: [{ orvo_id }] } }),
  journey: (orvo_id: string) => ({ journey: { journey: [{ orvo_id }] } }),
};

type ActionDraft = [title: string, open?: object];

/** Calls to action, by the ids under which the gateway and the app ask for them. */
export const actions = (drafts: Record<string, ActionDraft>) =>
  publish(
    'appAction',
    Object.entries(drafts).map(([orvo_id, [title, open]]) => ({
      orvo_id,
      title,
      action: { open: open ? [open] : [] },
    })),
  );
