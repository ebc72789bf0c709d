import { noop } from 'helpers/values';
import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { createPageHistory, type Move } from './createPageHistory';
import { forwardEscape, keepLinksInFrame, readStatus, runScript, watchForPage } from './framedPage';
import type { WebFrameHandle, WebFrameProps } from './port';

type Load = { url: string; move: Move; isStopped?: boolean };

/**
 * Adds the events and methods of a phone's web view to an iframe. Entries in the browser's history
 * would remain after the frame is closed. Each page therefore replaces the previous entry, and
 * `pageHistory` stores the pages that the customer can go back to.
 */
export function controlFrame(frame: HTMLIFrameElement, getProps: () => WebFrameProps) {
  const pageHistory = createPageHistory();
  let load: Load = { url: getProps().uri, move: 'push' };
  let readablePage: Document | undefined;
  let isNavigating = false;
  let stopWatching = noop;

  const describe = (loading: boolean, url = load.url) => ({
    url,
    loading,
    canGoBack: pageHistory.getPrevious() !== undefined,
    title: readablePage?.title,
  });
  const forwardMessage = (data: string) => getProps().onMessage({ ...describe(false), data });
  const isAllowed = (url: string) => getProps().onShouldStartLoad({ url, isMainDocument: true });
  const getServedOrigin = () => new URL(toMirror(load.url)).origin;

  /** Reports the start of a load. Returns false if a listener called `stopLoading`. */
  function startLoad(url: string, move: Move, navigationType: string) {
    const before = load;
    const next: Load = { url, move };
    load = next;
    getProps().onLoadStart(describe(true));
    getProps().onNavigationStateChange({ ...describe(true), navigationType });
    if (next.isStopped) load = before;
    return !next.isStopped;
  }

  function navigate(url: string, move: Move, navigationType: string) {
    if (!startLoad(url, move, navigationType)) return;
    isNavigating = true;
    frame.contentWindow?.location.replace(toMirror(url));
    isNavigating = false;
    if (!readablePage) waitForPage();
  }

  function waitForPage() {
    stopWatching();
    stopWatching = watchForPage(frame, setUpPage);
  }

  function intercept(event: NavigateEvent) {
    const { destination, navigationType: move, formData } = event;
    if (isNavigating || destination.sameDocument) return;
    const url = fromMirror(destination.url);
    pageHistory.saveScrollY(readablePage?.defaultView?.scrollY ?? 0);
    if (!isAllowed(url)) return event.preventDefault();
    if (event.downloadRequest !== null) return getProps().onFileDownload(url);

    // `location.replace` cannot repeat a submitted form or the browser's own Back, Forward and
    // Reload, so let the browser carry out these navigations.
    if (formData || move === 'traverse' || move === 'reload') {
      if (!startLoad(url, move, formData ? 'formsubmit' : 'other')) event.preventDefault();
      return;
    }
    event.preventDefault();
    setTimeout(() => navigate(url, move, event.userInitiated ? 'click' : 'other'));
  }

  function moveWithinPage(page: Document, move: Move) {
    load = { url: fromMirror(page.URL), move: isNavigating ? load.move : move };
    pageHistory.add(load.url, load.move);
    getProps().onNavigationStateChange(describe(false));
  }

  function setUpPage(page: Document) {
    stopWatching();
    const view = page.defaultView;
    if (!view) return;
    readablePage = page;
    view.addEventListener('pagehide', waitForPage);

    // The server may have redirected the frame.
    const url = fromMirror(page.URL);
    if (url !== load.url && !isAllowed(url)) {
      const lastPage = pageHistory.getOpen();
      return lastPage ? navigate(lastPage, 'replace', 'other') : view.stop();
    }
    load.url = url;
    pageHistory.add(url, load.move);

    Object.assign(view, { ReactNativeWebView: { postMessage: forwardMessage } });
    view.navigation?.addEventListener('navigate', intercept);
    view.navigation?.addEventListener('currententrychange', ({ navigationType }) =>
      moveWithinPage(page, navigationType ?? 'replace'),
    );
    keepLinksInFrame(page);
    forwardEscape(page, frame);
    runScript(page, getProps().scriptBeforeEachPage);
  }

  function handleLoad() {
    stopWatching();
    const page = frame.contentDocument;
    if (page?.URL === 'about:blank' && load.url !== page.URL) return waitForPage();
    if (page && page !== readablePage) setUpPage(page);
    const { url } = load;

    if (page) {
      frame.title = page.title || frame.title;
      if (load.move === 'traverse') page.defaultView?.scrollTo(0, pageHistory.getScrollY());
      const statusCode = readStatus(page);
      if (statusCode >= 400) getProps().onHttpError({ url, statusCode, description: '' });
      runScript(page, getProps().scriptAfterEachPage);
    } else {
      readablePage = undefined;
      pageHistory.add(url, load.move);
      // The app can read pages of its own origin. If it cannot read this one, the browser is
      // showing an error page of its own.
      const hasFailed = getServedOrigin() === location.origin;
      if (hasFailed) getProps().onError({ url, code: -1, description: 'The page did not load' });
    }
    getProps().onLoadEnd(describe(false));
    getProps().onNavigationStateChange(describe(false));
  }

  /** Receives messages from pages of other origins, which have no other way to reach the app. */
  function handleMessage({ source, origin, data }: MessageEvent) {
    const isOurs = source === frame.contentWindow && origin === getServedOrigin();
    if (isOurs && typeof data === 'string') forwardMessage(data);
  }

  frame.addEventListener('load', handleLoad);
  addEventListener('message', handleMessage);
  navigate(load.url, 'push', 'other');

  const handle: WebFrameHandle = {
    goBack() {
      const previous = pageHistory.getPrevious();
      if (previous) navigate(previous, 'traverse', 'backforward');
    },
    reload: () => navigate(load.url, 'reload', 'reload'),
    stopLoading() {
      load.isStopped = true;
    },
    injectJavaScript: (script) => runScript(frame.contentDocument, script),
  };

  return {
    ...handle,
    release() {
      stopWatching();
      readablePage?.defaultView?.removeEventListener('pagehide', waitForPage);
      frame.removeEventListener('load', handleLoad);
      removeEventListener('message', handleMessage);
    },
  };
}
