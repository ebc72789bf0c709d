import type { ScreenName } from 'design/navigation';
import type { CorvNavigation } from '../../../network/opening';

/** The outcome stands alone in the flow, so that no swipe leads back to a choice that is spent. */
export function showOutcome(navigation: CorvNavigation, screen: ScreenName, params: object) {
  if (navigation.isFocused()) navigation.reset(screen, params);
}
