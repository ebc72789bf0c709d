// These functions work only for pages of the app's own origin. Browsers block access to all others.

export function runScript(page: Document | null, script: string | undefined) {
  if (!page || !script) return;
  const element = Object.assign(page.createElement('script'), { text: script });
  page.documentElement.append(element);
  element.remove();
}

export const isChromium = navigator.userAgent.includes('Chrome/');

const readLoad = (page: Document) =>
  page.defaultView?.performance.getEntriesByType('navigation')[0];

/** Returns 0 in Safari, which does not report the status. */
export function readStatus(page: Document) {
  const load = readLoad(page);
  return load && 'responseStatus' in load ? Number(load.responseStatus) : 0;
}

/** Returns whether the customer has come to this page with the browser's Back or Forward. */
export function isRevisited(page: Document) {
  const load = readLoad(page);
  return !!load && 'type' in load && load.type === 'back_forward';
}

/** Asks the server for the status of a page. Rejects if the server cannot be reached. */
export async function requestStatus(address: string) {
  // A redirect can lead to another origin, which would refuse this request, but not the page. The
  // status is then 0.
  const { status } = await fetch(address, { method: 'HEAD', redirect: 'manual' });
  return status;
}

/**
 * Makes all links and forms open inside the frame. In another window, `onShouldStartLoad` could not
 * block them. Those that open in a frame of the page itself, such as a bank's check, still do.
 */
export function keepLinksInFrame(page: Document) {
  function removeTarget(element: Element | null, isElsewhere: (target: string) => boolean) {
    for (const kind of ['target', 'formtarget']) {
      if (isElsewhere(element?.getAttribute(kind) ?? '')) element?.removeAttribute(kind);
    }
  }
  const isNoFrame = (target: string) =>
    [...page.querySelectorAll('iframe')].every(({ name }) => name !== target);

  // Remove "_blank" first, because a page can stop the event on its way up. Remove other names last,
  // and only from what is about to open, because a page can add their frame during the press.
  const removeBlank = () => {
    for (const element of page.querySelectorAll('[target], [formtarget]')) {
      removeTarget(element, (target) => target.startsWith('_'));
    }
  };
  page.addEventListener('click', removeBlank, true);
  page.addEventListener('click', ({ target }) =>
    removeTarget((target as Element).closest('a'), isNoFrame),
  );
  page.addEventListener('submit', ({ target, submitter }) => {
    removeTarget(target as Element, isNoFrame);
    removeTarget(submitter, isNoFrame);
  });
}

/**
 * Returns the link that the browser is about to follow after a press, if it leads from the page to
 * another one.
 */
export function findFollowedLink(press: MouseEvent) {
  const link = (press.target as Element).closest<HTMLAnchorElement>('a[href]:not([download])');
  const opensElsewhere = press.ctrlKey || press.metaKey || press.shiftKey || press.altKey;
  if (!link || press.defaultPrevented || opensElsewhere) return;
  const [address, fragment] = link.href.split('#');
  const isWithinPage = fragment !== undefined && address === link.ownerDocument.URL.split('#')[0];
  if (/^https?:/.test(link.href) && !isWithinPage && !link.target) return link;
}

/**
 * Returns whether a form or one of its buttons sends its fields by POST. Browsers do not always
 * report these fields.
 */
export function isPost(source: Element | null) {
  const { form = source, formMethod } = (source ?? {}) as HTMLButtonElement;
  return (formMethod || (form as HTMLFormElement | null)?.method) === 'post';
}

/**
 * Repeats a press on Escape outside the frame, where it closes the modal. Key events do not leave a
 * frame.
 */
export const forwardEscape = (page: Document, frame: HTMLIFrameElement) =>
  page.defaultView?.addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key !== 'Escape' || defaultPrevented) return;
    frame.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
  });

const POLL_INTERVAL = 4;

/**
 * Polls for the frame's next page, because no event reports that it has begun to arrive. Returns a
 * function that stops polling.
 */
export function watchForPage(frame: HTMLIFrameElement, onPage: (page: Document) => void) {
  const previousPage = frame.contentDocument;
  const timer = setInterval(() => {
    const page = frame.contentDocument;
    if (page !== previousPage && page?.documentElement) onPage(page);
  }, POLL_INTERVAL);
  return () => clearInterval(timer);
}
