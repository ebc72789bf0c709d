import { noop } from 'helpers/values';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** Milliseconds. Until then, the first screen needs the network for its own data and pictures. */
const PREFETCH_DELAY = 1000;

/** Loads the scripts of these screens in the background, so that they open without a delay. */
export function usePrefetch(screens: readonly { fetch(): Promise<void> }[]) {
  useEffect(() => {
    // On phones, all scripts are in one bundle.
    if (Platform.OS !== 'web') return;
    const timer = setTimeout(() => {
      // Ignore errors here. The screen shows them when it is opened, with a way to retry.
      for (const screen of screens) screen.fetch().catch(noop);
    }, PREFETCH_DELAY);
    return () => clearTimeout(timer);
  }, [screens]);
}
