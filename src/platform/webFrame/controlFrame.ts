import { pause } from 'helpers/pause';
import { noop } from 'helpers/values';
import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { createPageHistory, type Move } from './createPageHistory';
import {
  findFollowedLink,
  forwardEscape,
  isChromium,
  isPost,
  isRevisited,
  keepLinksInFrame,
  readStatus,
  requestStatus,
  runScript,
  watchForPage,
} from './framedPage';
import type { WebFrameHandle, WebFrameProps } from './port';
import { repeatOutdatedSteps } from './repeatOutdatedSteps';

type Load = {
  url: string;
  move: Move;
  isStopped?: boolean;
  /** The app's own request for the status code, in browsers that might not report it. */
  serverCheck?: Promise<number>;
  /** True once the customer can use the page, even if its pictures are still loading. */
  hasArrived?: boolean;
  hasLoaded?: boolean;
};

/**
 * Adds the events and methods of a phone's web view to an iframe. Entries in the browser's history
 * would remain after the frame is closed. Each page therefore replaces the previous entry, and
 * `pageHistory` stores the pages that the customer can go back to.
 */
export function controlFrame(frame: HTMLIFrameElement, getProps: () => WebFrameProps) {
  const pageHistory = createPageHistory();
  let load: Load = { url: getProps().uri, move: 'push' };
  let readablePage: Document | undefined;
  /** The address that the app itself is opening, until the frame reports it as a navigation. */
  let requested: string | undefined;
  let stopWatching = noop;

  const describe = (loading: boolean) => ({
    url: load.url,
    loading,
    canGoBack: pageHistory.getPrevious() !== undefined,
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
    const served = new URL(toMirror(url)).href;
    requested = served;
    frame.contentWindow?.location.replace(served);
    if (!readablePage) waitForPage();
    if (!isChromium && getServedOrigin() === location.origin) checkServer(load, served);
  }

  /** Notices a page that cannot load, which Safari and Firefox do not report. */
  function checkServer(started: Load, served: string) {
    started.serverCheck = requestStatus(served);
    started.serverCheck.catch(async () => {
      // The page can still arrive if only this request has failed.
      await pause(1000);
      if (load === started && !started.hasArrived && frame.isConnected) endLoad(null);
    });
  }

  function waitForPage() {
    stopWatching();
    stopWatching = watchForPage(frame, setUpPage);
  }

  /** Called when the customer or the page opens another page. Returns whether it may load. */
  function leavePage(url: string) {
    pageHistory.saveScrollY(readablePage?.defaultView?.scrollY ?? 0);
    return isAllowed(url);
  }

  function intercept(event: NavigateEvent) {
    const { destination, navigationType: move, formData, sourceElement } = event;
    // Safari reports the app's own navigations only after `location.replace` has returned.
    const isOwn = destination.url === requested;
    if (isOwn) requested = undefined;
    if (isOwn || destination.sameDocument) return;
    const url = fromMirror(destination.url);
    if (!leavePage(url)) return event.preventDefault();
    if (event.downloadRequest !== null) return getProps().onFileDownload(url);

    // `location.replace` cannot repeat a submitted form or the browser's own Back, Forward and
    // Reload, so let the browser carry out these navigations.
    const isForm = formData !== null || isPost(sourceElement);
    if (isForm || move === 'traverse' || move === 'reload') {
      if (!startLoad(url, move, isForm ? 'formsubmit' : 'other')) event.preventDefault();
      return;
    }
    event.preventDefault();
    setTimeout(() => navigate(url, move, event.userInitiated ? 'click' : 'other'));
  }

  /** Does the same as `intercept` for links, in browsers without the Navigation API. */
  function followLink(press: MouseEvent) {
    const link = findFollowedLink(press);
    if (!link) return;
    press.preventDefault();
    const url = fromMirror(link.href);
    if (leavePage(url)) navigate(url, 'push', 'click');
  }

  function moveWithinPage(page: Document, move: Move) {
    const url = fromMirror(page.URL);
    load = { url, move: url === load.url ? load.move : move };
    pageHistory.add(load.url, load.move);
    getProps().onNavigationStateChange(describe(false));
  }

  function setUpPage(page: Document) {
    stopWatching();
    const view = page.defaultView;
    if (!view) return;
    readablePage = page;
    requested = undefined;
    view.addEventListener('pagehide', waitForPage);

    // The server may have redirected the frame.
    const url = fromMirror(page.URL);
    if (url !== load.url && !isAllowed(url)) {
      const lastPage = pageHistory.getOpen();
      return lastPage ? navigate(lastPage, 'replace', 'other') : view.stop();
    }
    // Some browsers do not report that the customer has gone back to a page before a form.
    if (isRevisited(page)) load.move = 'traverse';
    load.url = url;
    load.hasArrived = true;
    pageHistory.add(url, load.move);

    Object.assign(view, { ReactNativeWebView: { postMessage: forwardMessage } });
    if (view.navigation) {
      view.navigation.addEventListener('navigate', intercept);
      view.navigation.addEventListener('currententrychange', ({ navigationType }) =>
        moveWithinPage(page, navigationType ?? 'replace'),
      );
    } else view.addEventListener('click', followLink);
    keepLinksInFrame(page);
    forwardEscape(page, frame);
    runScript(page, getProps().scriptBeforeEachPage);
  }

  async function checkStatus(page: Document) {
    const checked = load;
    const { url, serverCheck, hasLoaded } = checked;
    checked.hasLoaded = true;
    // `serverCheck` is about the first page. Some browsers load the next one without reporting it.
    const statusCode = readStatus(page) || (!hasLoaded && (await serverCheck?.catch(noop))) || 0;
    if (load !== checked || statusCode < 400) return;
    getProps().onHttpError({ url, statusCode, description: '' });
  }

  function handleLoad() {
    const page = frame.contentDocument;
    if (page?.URL === 'about:blank' && load.url !== page.URL) return waitForPage();
    endLoad(page);
  }

  /** Called without a page if the app cannot read it, or if the load has failed. */
  function endLoad(page: Document | null) {
    stopWatching();
    if (page && page !== readablePage) setUpPage(page);
    const { url } = load;

    if (page) {
      frame.title = page.title || frame.title;
      if (load.move === 'traverse') page.defaultView?.scrollTo(0, pageHistory.getScrollY());
      checkStatus(page);
      runScript(page, getProps().scriptAfterEachPage);
    } else {
      readablePage = undefined;
      pageHistory.add(url, load.move);
      // The app can read pages of its own origin. If it cannot read this one, the browser is
      // showing an error page of its own.
      const hasFailed = getServedOrigin() === location.origin;
      if (hasFailed) getProps().onError({ url, code: -1, description: 'The page did not load' });
    }
    // Some browsers do not report the next load, for example that of a submitted form.
    load.move = 'push';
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
  const stopRepeating = repeatOutdatedSteps();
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
      stopRepeating();
    },
  };
}
