import type { ScreenName } from 'design/navigation';
import type { CorvNavigation } from '../../../network/opening';

/**
 * Replaces the flow's back stack with the outcome screen, so that the customer cannot go back and
 * submit the same choice again.
 */
export function showOutcome(navigation: CorvNavigation, screen: ScreenName, params: object) {
  if (navigation.isFocused()) navigation.reset(screen, params);
}
