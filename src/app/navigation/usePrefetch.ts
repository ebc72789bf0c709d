import { noop } from 'helpers/values';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** Milliseconds. Until then the first screen needs the network for its own answers and pictures. */
const PREFETCH_DELAY = 1000;

/** Fetches the scripts of screens while the customer reads, so that they open without a wait. */
export function usePrefetch(screens: readonly { fetch(): Promise<void> }[]) {
  useEffect(() => {
    // On phones all scripts are one bundle.
    if (Platform.OS !== 'web') return;
    const timer = setTimeout(() => {
      // A failure is shown, with a way on, when the screen is opened.
      for (const screen of screens) screen.fetch().catch(noop);
    }, PREFETCH_DELAY);
    return () => clearTimeout(timer);
  }, [screens]);
}
