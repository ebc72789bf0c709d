import type { OpenedLink } from './port';

/**
 * Reports opened links and errors to the listeners. If there are no listeners yet, the first one
 * receives the latest link when it subscribes. Errors do not wait.
 */
export function createOpenedLinks() {
  const listeners = new Set<(opened: OpenedLink) => void>();
  let waiting: OpenedLink | undefined;

  function report(opened: OpenedLink) {
    if (listeners.size === 0 && opened.params?.['+clicked_branch_link']) waiting = opened;
    for (const listener of listeners) listener(opened);
  }

  function subscribe(listener: (opened: OpenedLink) => void) {
    listeners.add(listener);
    if (waiting) listener(waiting);
    waiting = undefined;
    return () => void listeners.delete(listener);
  }

  return { report, subscribe };
}
