import { noop } from 'helpers/values';

/** Only browsers show the app more than once. */
export const useOtherTabs: (isAuthenticated: boolean) => void = noop;
