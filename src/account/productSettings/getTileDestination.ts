import { type Destination, type ScreenName, toDestination } from 'design/navigation/route';
import { ScreenNames } from 'helpers/screens';

const IN_APP = 'app://';

/**
 * Returns where a tile leads. "app://route::screen" is a screen of the app, any other address a web
 * page.
 */
export function getTileDestination(url: string): Destination {
  if (!url.startsWith(IN_APP)) {
    return [ScreenNames.WEB_VIEW_MODAL, { title: '', url, testID: 'web-view' }];
  }
  const [route, screenName] = url.slice(IN_APP.length).split('::');
  return toDestination(route as ScreenName, { screenName });
}
