import type { ScreenName } from 'design/navigation';
import type { CorvNavigation } from '../../network/opening';

/**
 * Ends a flow on a page of the Broadband tab, going back to it if it is open there already.
 * A customer who has left the flow meanwhile stays where they are.
 */
export function showPage(navigation: CorvNavigation, page: ScreenName, params?: object) {
  if (navigation.isFocused()) navigation.navigate<string>(page, params, { pop: true });
}
