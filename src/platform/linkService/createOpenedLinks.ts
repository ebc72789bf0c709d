import type { OpenedLink } from './port';

/**
 * Reports opened links to the listeners. If there are no listeners yet, the first one receives the
 * latest link when it subscribes.
 */
export function createOpenedLinks() {
  const listeners = new Set<(opened: OpenedLink) => void>();
  let unheard: OpenedLink | undefined;

  function report(opened: OpenedLink) {
    unheard = listeners.size === 0 ? opened : undefined;
    for (const listener of listeners) listener(opened);
  }

  function subscribe(listener: (opened: OpenedLink) => void) {
    listeners.add(listener);
    if (unheard) report(unheard);
    return () => void listeners.delete(listener);
  }

  return { report, subscribe };
}
