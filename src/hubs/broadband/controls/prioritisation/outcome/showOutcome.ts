import type { ScreenName } from 'design/navigation';
import { showToast } from 'design/toast';
import type { CorvNavigation } from '../../../network/opening';

/**
 * Replaces the flow's back stack with the outcome screen, so that the customer cannot go back and
 * submit the same choice again. Shows only a toast if the customer has already left the flow.
 */
export function showOutcome(
  navigation: CorvNavigation,
  screen: ScreenName,
  params: object,
  toast: string,
) {
  if (navigation.isFocused()) navigation.reset(screen, params);
  else showToast(toast, { type: 'success' });
}
