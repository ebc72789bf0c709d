// What can be done with a framed page of the app's own origin. Browsers hide all others.

export function runScript(page: Document | null, script: string | undefined) {
  if (!page || !script) return;
  const element = Object.assign(page.createElement('script'), { text: script });
  page.documentElement.append(element);
  element.remove();
}

/** Not every browser tells it. */
export function readStatus(page: Document) {
  const [load] = page.defaultView?.performance.getEntriesByType('navigation') ?? [];
  return load && 'responseStatus' in load ? Number(load.responseStatus) : 0;
}

/** A link into another window would leave without being asked about. */
export const keepLinksInFrame = (page: Document) =>
  page.addEventListener('click', () => {
    for (const link of page.querySelectorAll('a[target], form[target]')) {
      link.removeAttribute('target');
    }
  });

/** Keys do not leave a frame by themselves, and Escape is for what stands around it. */
export const passOnEscape = (page: Document, frame: HTMLIFrameElement) =>
  page.defaultView?.addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key !== 'Escape' || defaultPrevented) return;
    frame.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
  });

const GLANCE_INTERVAL = 4;

/** No event tells that a frame's next page has begun to arrive. Returns how to stop looking. */
export function watchForPage(frame: HTMLIFrameElement, found: (page: Document) => void) {
  const leaving = frame.contentDocument;
  const timer = setInterval(() => {
    const page = frame.contentDocument;
    if (page !== leaving && page?.documentElement) found(page);
  }, GLANCE_INTERVAL);
  return () => clearInterval(timer);
}
