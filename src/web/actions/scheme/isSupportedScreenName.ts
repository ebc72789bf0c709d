import { type ScreenKey, ScreenNames } from 'helpers/screens';

/** Links name a screen by its key ("WEB_VIEW_MODAL"), never by its route. */
export const isSupportedScreenName = (name: unknown): name is ScreenKey =>
  typeof name === 'string' && Object.hasOwn(ScreenNames, name);
