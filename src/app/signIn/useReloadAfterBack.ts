import { noop } from 'helpers/values';

/** Does nothing on phones, where customers cannot leave the app for another web page. */
export const useReloadAfterBack: () => void = noop;
