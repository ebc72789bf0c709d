import { noop } from 'helpers/values';

/** Does nothing on phones, because only browsers can open the app more than once. */
export const useSyncBrowserTabs: (signInId: string | undefined) => void = noop;
