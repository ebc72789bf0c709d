import { noop } from 'helpers/values';

/** A phone shows no title besides the page's own. */
export const useBrowserTitle: (title?: string) => void = noop;
