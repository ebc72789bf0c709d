import type { ScreenKey } from 'helpers/screens/registry';

/** A value that names one of the screen's fields stands for that field. */
type Params = Record<string, string | number | boolean>;

function write(operation: string, place = '', params: Params = {}) {
  const query = Object.entries(params).map(([name, text]) => `${name}=${encodeURIComponent(text)}`);
  return `vedezozaz${operation}://${place}${query.length > 0 ? '?' : ''}${query.join('&')}`;
}

/** Where a button leads. A screen that does not exist does not compile. */
export const link = {
  to: (navigator: ScreenKey, screen: ScreenKey, params?: Params) =>
    write('', `${navigator}/${screen}`, params),
  push: (screen: ScreenKey, params?: Params) => write('+push', screen, params),
  replace: (navigator: ScreenKey, screen: ScreenKey, params?: Params) =>
    write('+replace', `${navigator}/${screen}`, params),
  /** Leaves the whole modal. */
  close: write('+close'),
  back: write('+goback'),
  /** Leads nowhere, but is an app link: only those reach a handler that a screen has wired. */
  wired: write(''),
  /** A page of the operator's site. */
  site: (path: string) => `https://www.orvo.example${path}`,
};
