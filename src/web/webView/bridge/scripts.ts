import {
  COMPARE_WEBVIEW_CONSENT_CHECK_EVENT,
  LOAD_STATE_EVENT,
  PAGE_LOADED_EVENT,
  PAGE_READY_EVENT,
  WEBVIEW_CONSENT_CHECK_EVENT,
} from './messages';

/** Keeps a script's names to itself. Phones want a plain value at the end. */
const inPage = (body: string) => `(() => {
  const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  ${body}
})(); true;`;

/** Joins the page's "PubSub" to the app. One document may end its load several times. */
export const pageReadyScript = (includeGeoCookie: boolean) =>
  inPage(`
  const connect = () => {
    if (window.PubSub && !window.isHeardByVeDezoZaz) {
      window.isHeardByVeDezoZaz = true;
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

/** Asks the page whether it knows the customer's consents, and which. */
export const consentCheckScript = (uri: string) =>
  inPage(`
  const url = ${JSON.stringify(uri)};
  let hasAnswered = false;
  const answer = (tag, context) => {
    post({ tag, context: { ...context, url } });
    hasAnswered = true;
  };
  const check = (success) => answer('${WEBVIEW_CONSENT_CHECK_EVENT}', { success });
  try {
    window.__tcfapi('getTCData', 2, () => check('true'));
    window.__tcfapi('getCustomVendorConsents', 2, (data) =>
      answer('${COMPARE_WEBVIEW_CONSENT_CHECK_EVENT}', { consents: JSON.stringify(data) }),
    );
  } catch (failure) {
    check('false');
  }
  if (!hasAnswered) check('undefined');`);

/** Tells how far the page has come. A browser may run it only once a quick page is complete. */
export const loadStateScript = inPage(`
  const tell = (loadingState) =>
    post({ tag: '${LOAD_STATE_EVENT}', loadingState, title: document.location.origin });
  tell('initialLoading');
  if (document.readyState !== 'loading') tell(document.readyState);
  document.addEventListener('readystatechange', () => tell(document.readyState));`);

/** Lets the recording of the session go on inside the page. */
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
