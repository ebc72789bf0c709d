import type { OpenedLink } from './port';

/** Tells of opened links. The last one that nobody heard waits for the next listener. */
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
