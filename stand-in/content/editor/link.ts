import type { ScreenKey } from 'helpers/screens/registry';

/** If a value is the name of a field of the screen, the app replaces it with the field's value. */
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
   * For buttons whose press the screen handles itself. The link opens nothing, but the app calls a
   * screen's handlers only for app links.
   */
  wired: write(''),
  /** A page of the operator's site. */
  site: (path: string) => `https://www.orvo.example${path}`,
};
