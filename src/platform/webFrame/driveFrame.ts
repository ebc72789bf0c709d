import { noop } from 'helpers/values';
import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { createTrail, type Move } from './createTrail';
import { keepLinksInFrame, passOnEscape, readStatus, runScript, watchForPage } from './framedPage';
import type { WebFrameHandle, WebFrameProps } from './port';

type Load = { url: string; move: Move; isStopped?: boolean };

/**
 * Makes a browser's frame tell and obey like a phone's web view. Each page replaces the last, and
 * the way back is kept here: in the browser's history it would outlast the frame.
 */
export function driveFrame(frame: HTMLIFrameElement, getProps: () => WebFrameProps) {
  const trail = createTrail();
  let load: Load = { url: getProps().uri, move: 'push' };
  let adopted: Document | undefined;
  let isSteering = false;
  let stopWatching = noop;

  const describe = (loading: boolean, url = load.url) => ({
    url,
    loading,
    canGoBack: trail.getPrevious() !== undefined,
  });
  const receive = (data: string) => getProps().onMessage({ ...describe(false), data });
  const isAllowed = (url: string) => getProps().onShouldStartLoad({ url, isMainDocument: true });
  const getServedOrigin = () => new URL(toMirror(load.url)).origin;

  /** Answers whether the load may go on: whoever hears of it may stop it. */
  function announce(url: string, move: Move, navigationType: string) {
    const before = load;
    const next: Load = { url, move };
    load = next;
    getProps().onLoadStart(describe(true));
    getProps().onNavigationStateChange({ ...describe(true), navigationType });
    if (next.isStopped) load = before;
    return !next.isStopped;
  }

  function steer(url: string, move: Move, navigationType: string) {
    if (!announce(url, move, navigationType)) return;
    isSteering = true;
    frame.contentWindow?.location.replace(toMirror(url));
    isSteering = false;
    if (!adopted) awaitPage();
  }

  function awaitPage() {
    stopWatching();
    stopWatching = watchForPage(frame, adopt);
  }

  function intercept(event: NavigateEvent) {
    const { destination, navigationType: move, formData } = event;
    if (isSteering || destination.sameDocument) return;
    const url = fromMirror(destination.url);
    trail.markPlace(adopted?.defaultView?.scrollY ?? 0);
    if (!isAllowed(url)) return event.preventDefault();
    if (event.downloadRequest !== null) return getProps().onFileDownload(url);

    // What a form posts, and where the browser's own buttons lead, cannot be done over.
    if (formData || move === 'traverse' || move === 'reload') {
      if (!announce(url, move, formData ? 'formsubmit' : 'other')) event.preventDefault();
      return;
    }
    event.preventDefault();
    setTimeout(() => steer(url, move, event.userInitiated ? 'click' : 'other'));
  }

  function moveWithinPage(page: Document, move: Move) {
    load = { url: fromMirror(page.URL), move: isSteering ? load.move : move };
    trail.arrive(load.url, load.move);
    getProps().onNavigationStateChange(describe(false));
  }

  function adopt(page: Document) {
    stopWatching();
    const view = page.defaultView;
    if (!view) return;
    adopted = page;
    view.addEventListener('pagehide', awaitPage);

    // The server may have sent the frame elsewhere.
    const url = fromMirror(page.URL);
    if (url !== load.url && !isAllowed(url)) {
      const way = trail.getOpen();
      return way ? steer(way, 'replace', 'other') : view.stop();
    }
    load.url = url;
    trail.arrive(url, load.move);

    Object.assign(view, { ReactNativeWebView: { postMessage: receive } });
    view.navigation?.addEventListener('navigate', intercept);
    view.navigation?.addEventListener('currententrychange', ({ navigationType }) =>
      moveWithinPage(page, navigationType ?? 'replace'),
    );
    keepLinksInFrame(page);
    passOnEscape(page, frame);
    runScript(page, getProps().scriptBeforeEachPage);
  }

  function finish() {
    stopWatching();
    const page = frame.contentDocument;
    if (page?.URL === 'about:blank' && load.url !== page.URL) return awaitPage();
    if (page && page !== adopted) adopt(page);
    const { url } = load;

    if (page) {
      frame.title = page.title || frame.title;
      if (load.move === 'traverse') page.defaultView?.scrollTo(0, trail.getPlace());
      const statusCode = readStatus(page);
      if (statusCode >= 400) getProps().onHttpError({ url, statusCode, description: '' });
      runScript(page, getProps().scriptAfterEachPage);
    } else {
      adopted = undefined;
      trail.arrive(url, load.move);
      // In place of a page that could have been read, the browser shows an error page of its own.
      const hasFailed = getServedOrigin() === location.origin;
      if (hasFailed) getProps().onError({ url, code: -1, description: 'The page did not load' });
    }
    getProps().onLoadEnd(describe(false));
    getProps().onNavigationStateChange(describe(false));
  }

  /** All that is left to pages of other origins. */
  function listen({ source, origin, data }: MessageEvent) {
    const isOurs = source === frame.contentWindow && origin === getServedOrigin();
    if (isOurs && typeof data === 'string') receive(data);
  }

  frame.addEventListener('load', finish);
  addEventListener('message', listen);
  steer(load.url, 'push', 'other');

  const handle: WebFrameHandle = {
    goBack() {
      const previous = trail.getPrevious();
      if (previous) steer(previous, 'traverse', 'backforward');
    },
    reload: () => steer(load.url, 'reload', 'reload'),
    stopLoading() {
      load.isStopped = true;
    },
    injectJavaScript: (script) => runScript(frame.contentDocument, script),
  };

  return {
    ...handle,
    release() {
      stopWatching();
      adopted?.defaultView?.removeEventListener('pagehide', awaitPage);
      frame.removeEventListener('load', finish);
      removeEventListener('message', listen);
    },
  };
}
