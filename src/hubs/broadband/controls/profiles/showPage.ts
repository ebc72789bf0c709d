import type { ScreenName } from 'design/navigation';
import type { CorvNavigation } from '../../network/opening';

/**
 * Closes a flow and shows a page of the Broadband tab. If the page is already open, it is reused.
 * Does nothing if the customer has already left the flow.
 */
export function showPage(navigation: CorvNavigation, page: ScreenName, params?: object) {
  if (navigation.isFocused()) navigation.navigate<string>(page, params, { pop: true });
}
