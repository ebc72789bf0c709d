import { type ScreenKey, ScreenNames } from 'helpers/screens';

/** Links contain a screen's key ("WEB_VIEW_MODAL"), not its route name. */
export const isSupportedScreenName = (name: unknown): name is ScreenKey =>
  typeof name === 'string' && Object.hasOwn(ScreenNames, name);
