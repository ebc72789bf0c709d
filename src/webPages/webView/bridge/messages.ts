import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { isRecord } from 'helpers/values';
import type { MessageEvent } from 'platform/webFrame/port';

// Tags that the app's own scripts post, or that the app sends to the page.
export const PAGE_LOADED_EVENT = 'orvo.web.page.is.loaded';
export const PAGE_READY_EVENT = 'orvo.hook.web.page.is.ready';
export const LOAD_STATE_EVENT = 'webview.blank.identifier';
export const WEBVIEW_CONSENT_CHECK_EVENT = 'orvo.hook.web.page.consent.check';
export const COMPARE_WEBVIEW_CONSENT_CHECK_EVENT = 'orvo.hook.web.page.consent.compare';

// Tags that pages post. Those of the onboarding are in `customerActions`.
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
  /** The page's origin and its load state. Only messages about load states contain them. */
  title?: string;
  loadingState?: string;
};

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Throws if the text is not valid JSON. */
export function parseMessage(text: string): WebMessage {
  const { tag, context, title, loadingState }: Record<string, unknown> = Object(JSON.parse(text));
  return {
    tag: asText(tag),
    context: isRecord(context) ? context : {},
    title: asText(title),
    loadingState: asText(loadingState),
  };
}

/** Returns undefined for an invalid message, and writes the failure to the console. */
export function readMessageTag({ data }: Pick<MessageEvent, 'data'>): string | undefined {
  try {
    return parseMessage(data).tag;
  } catch (failure) {
    logError('A web page has sent an invalid message', describeFailure(failure));
    return undefined;
  }
}
