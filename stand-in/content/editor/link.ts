import type { ScreenKey } from 'helpers/screens/registry';

/**
 * The parameters of the screen that opens. If a value is the name of a field in the current page's
 * `fieldData`, the app uses the value of that field.
 */
type Params = Record<string, string | number | boolean>;

function write(operation: string, place = '', params: Params = {}) {
  const query = Object.entries(params).map(([name, text]) => `${name}=${encodeURIComponent(text)}`);
  return `vedezozaz${operation}://${place}${query.length > 0 ? '?' : ''}${query.join('&')}`;
}

/** The targets of buttons. A screen name that does not exist is a type error. */
export const link = {
  to: (navigator: ScreenKey, screen: ScreenKey, params?: Params) =>
    write('', `${navigator}/${screen}`, params),
  push: (screen: ScreenKey, params?: Params) => write('+push', screen, params),
  replace: (navigator: ScreenKey, screen: ScreenKey, params?: Params) =>
    write('+replace', `${navigator}/${screen}`, params),
  /** Closes the whole modal. */
  close: write('+close'),
  back: write('+goback'),
  /**
   * For a button whose press is handled by its screen. This link opens nothing, but the app only
   * calls the screen's handler if the button has an app link.
   */
  wired: write(''),
  /** A page of the operator's site. */
  site: (path: string) => `https://www.orvo.example${path}`,
};
