import { isRecord } from 'helpers/values';
import type { MessageEvent } from 'platform/webFrame/port';

// What the app's own scripts post, and what it tells the page.
export const PAGE_LOADED_EVENT = 'orvo.web.page.is.loaded';
export const PAGE_READY_EVENT = 'orvo.hook.web.page.is.ready';
export const LOAD_STATE_EVENT = 'webview.blank.identifier';
export const WEBVIEW_CONSENT_CHECK_EVENT = 'orvo.hook.web.page.consent.check';
export const COMPARE_WEBVIEW_CONSENT_CHECK_EVENT = 'orvo.hook.web.page.consent.compare';

// What pages post. The tags of onboarding stand with the texts of `customerActions`.
export const NAVIGATION_STATE_CHANGED_EVENT = 'navigationStateChanged';
export const ESIM_ACTIVATION_OPEN_QR_EVENT = 'orvo.esim.activation.open.qr';
export const VENDRA_CHECKOUT_SUCCESS_EVENT = 'orvo.hook.web.vendra.tv.checkout.success';
export const CONTINUE_SHOPPING_VENDRA = 'orvo.hook.web.vendra.tv.continue.shopping';
export const DISABLE_WIFI_EVENT = 'orvo.corv.wifi.disable.goback';
export const OPEN_LIVE_PERSON_CHAT_EVENT = 'orvo.help.gatekeeper.livepersonchat';
export const BUY_LUMIRA_EVENT = 'orvo.hook.web.buy.complete';

export type WebMessage = {
  tag?: string;
  context: Record<string, unknown>;
  /** The page's name and how far it has loaded; only load states carry them. */
  title?: string;
  loadingState?: string;
};

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Throws when the text is no JSON. */
export function parseMessage(text: string): WebMessage {
  const { tag, context, title, loadingState }: Record<string, unknown> = Object(JSON.parse(text));
  return {
    tag: asText(tag),
    context: isRecord(context) ? context : {},
    title: asText(title),
    loadingState: asText(loadingState),
  };
}

/** Nothing for a message that cannot be read, which the web view has reported already. */
export function readMessageTag({ data }: Pick<MessageEvent, 'data'>): string | undefined {
  try {
    return parseMessage(data).tag;
  } catch {
    return undefined;
  }
}
