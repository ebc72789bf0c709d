import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import type { TrackSectionAction } from './AnalyticsSectionProvider';

/** All there is to know about one press. */
type PressRecord = {
  /** The element's own action. */
  onPressCallback?: () => void;
  trackSectionAction: TrackSectionAction;
  analyticsElement?: string;
  /** The element's place within its section, counted from 1. */
  analyticsPosition?: number;
  /** The element's kind: the role that its caller gave it. */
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
