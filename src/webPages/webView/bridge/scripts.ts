import {
  COMPARE_WEBVIEW_CONSENT_CHECK_EVENT,
  LOAD_STATE_EVENT,
  PAGE_LOADED_EVENT,
  PAGE_READY_EVENT,
  WEBVIEW_CONSENT_CHECK_EVENT,
} from './messages';

/**
 * Wraps a script in a function, so that its names do not clash with the page's. Phones require a
 * plain value at the end.
 */
const inPage = (body: string) => `(() => {
  const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  ${body}
})(); true;`;

/**
 * Connects the page's "PubSub" to the app. Subscribes only once, because a document can finish
 * loading more than once.
 */
export const pageReadyScript = (includeGeoCookie: boolean) =>
  inPage(`
  const connect = () => {
    if (window.PubSub && !window.isConnectedToVeDezoZaz) {
      window.isConnectedToVeDezoZaz = true;
      window.PubSub.subscribe('vedezozaz', (topic, data) => post(data));
    }
    post({ tag: '${PAGE_LOADED_EVENT}' });
    if (window.PubSub) window.PubSub.publish('dotcom', { tag: '${PAGE_READY_EVENT}' });
    window.postMessage({ isGeoCookieProvided: ${includeGeoCookie} });
  };
  setTimeout(() => {
    if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', connect);
    else connect();
  }, 100);`);

/**
 * Reads the customer's consents from the page's consent service and posts them to the app. Also
 * posts whether the service could be called.
 */
export const consentCheckScript = (uri: string) =>
  inPage(`
  const url = ${JSON.stringify(uri)};
  let hasResponded = false;
  const respond = (tag, context) => {
    post({ tag, context: { ...context, url } });
    hasResponded = true;
  };
  const check = (success) => respond('${WEBVIEW_CONSENT_CHECK_EVENT}', { success });
  try {
    window.__tcfapi('getTCData', 2, () => check('true'));
    window.__tcfapi('getCustomVendorConsents', 2, (data) =>
      respond('${COMPARE_WEBVIEW_CONSENT_CHECK_EVENT}', { consents: JSON.stringify(data) }),
    );
  } catch (failure) {
    check('false');
  }
  if (!hasResponded) check('undefined');`);

/**
 * Posts the page's load states to the app, starting with the current one. In a browser, a fast page
 * may have loaded completely before this script runs.
 */
export const loadStateScript = inPage(`
  const postState = (loadingState) =>
    post({ tag: '${LOAD_STATE_EVENT}', loadingState, title: document.location.origin });
  postState('initialLoading');
  if (document.readyState !== 'loading') postState(document.readyState);
  document.addEventListener('readystatechange', () => postState(document.readyState));`);

/** Opens the page again. Unlike a reload, this never sends a form a second time. */
export const openAgainScript = "location.replace(location.href.split('#')[0]); true;";

/** Continues the session recording inside the page. */
export const sessionReplayScript = (tagOrigin: string, contentsquareWebTrackingTagId: string) =>
  inPage(`
  if (!document.title) return;
  window._uxa = window._uxa || [];
  window._uxa.push(['setOption', 'isWebView', true]);
  window._uxa.push(['trackPageview', document.title]);
  window._uxa.push(['setPIISelectors', { PIISelectors: ['.pii', '.PII', 'PII', 'pii'] }]);
  const loader = document.createElement('script');
  loader.async = true;
  loader.src = ${JSON.stringify(`${tagOrigin}/uxa/${contentsquareWebTrackingTagId}.js`)};
  document.head.appendChild(loader);`);
