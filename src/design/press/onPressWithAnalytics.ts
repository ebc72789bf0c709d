import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import type { TrackSectionAction } from './AnalyticsSectionProvider';

/** Everything that is needed to track a press and run its action. */
type PressRecord = {
  /** The element's own action. */
  onPressCallback?: () => void;
  trackSectionAction: TrackSectionAction;
  analyticsElement?: string;
  /** The element's position within its section, starting at 1. */
  analyticsPosition?: number;
  /** The accessibility role that was passed to the element. */
  analyticsDescription?: string;
  emitEvent: DataLayer['emitEvent'];
  section?: string;
  /** The route name of the screen. */
  navLocation: string;
  testID?: string;
  refetchData: () => void;
};

export function onPressWithAnalytics(press: PressRecord) {
  const { onPressCallback, analyticsElement, navLocation, testID } = press;
  if (!onPressCallback) return;

  const { section = '<no-section-defined>' } = press;
  const location = [navLocation, section, analyticsElement ?? 'unknown'].join('.');

  press.trackSectionAction(analyticsElement, press.analyticsPosition, press.analyticsDescription);
  press.emitEvent(EventAction.CLICK, location, { analyticsElement, navLocation, testID });
  press.refetchData();
  onPressCallback();
}
