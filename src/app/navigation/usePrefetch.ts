import { noop } from 'helpers/values';
import { useEffect } from 'react';

/** Milliseconds. Until then, the first screen needs the network and the processor for itself. */
const PREFETCH_DELAY = 1000;

/**
 * Loads the scripts of these screens in the background, so that they open without a delay. Phones have
 * all scripts already, but would first show a spinner while they run a screen's modules.
 */
export function usePrefetch(screens: readonly { fetch(): Promise<void> }[]) {
  useEffect(() => {
    const timer = setTimeout(() => {
      // Ignore errors here. The screen shows them when it is opened, with a way to retry.
      for (const screen of screens) screen.fetch().catch(noop);
    }, PREFETCH_DELAY);
    return () => clearTimeout(timer);
  }, [screens]);
}
