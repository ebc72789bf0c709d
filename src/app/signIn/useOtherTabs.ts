import { noop } from 'helpers/values';

/** Only browsers show the app more than once. */
export const useOtherTabs: (signInId: string | undefined) => void = noop;
