import { noop } from 'helpers/values';

/** A no-op on phones, where the title is only visible in the page itself. */
export const useBrowserTitle: (title?: string) => void = noop;
