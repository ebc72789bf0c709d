import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { refetchForAll } from 'core/loading/refetchForAll';
import { showToast } from 'design/toast';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import type { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { CorvNavigation } from '../opening';

/** What each step of a change can use, besides the result of the change. */
export type Tools = Pick<ReturnType<typeof useAnalytics>, 'trackPress'> & {
  queryClient: QueryClient;
  navigation: CorvNavigation;
};

/** An action that runs after a change. If it returns a promise, the next step waits for it. */
export type Step<Outcome = unknown> = (given: Tools & Outcome) => unknown;

/** Refetches a query and waits for the response, unless the phone is offline. */
export const refetch =
  (queryKey: QueryKey): Step =>
  ({ queryClient }) =>
    refetchForAll(queryClient, queryKey);

/**
 * Thrown by a change that no longer fits the hub's data, because another phone has changed it. The
 * error alert shows the explanation, if there is one.
 */
export class OutdatedChange extends Error {
  constructor(readonly explanation?: string) {
    super(explanation);
  }
}

/** Starts a step without waiting for it. */
export const inBackground =
  <Outcome>(step: Step<Outcome>): Step<Outcome> =>
  (tools) => {
    step(tools);
  };

const track =
  (element: string) =>
  (section: string): Step =>
  ({ trackPress }) =>
    trackPress(section, element);

export const trackSuccess = track(elements.success);
export const trackError = track(elements.error);

export const toast =
  (text: string): Step =>
  () =>
    showToast(text, { type: 'success' });

/** Goes back, unless the customer has already left the screen. */
export const goBack: Step = ({ navigation }) => navigation.isFocused() && navigation.goBack();

/**
 * Closes the whole flow, unless the customer has already left the screen. A schedule or profile can
 * also be edited while a priority is being extended, and then only the screens of that edit close.
 */
export const close: Step = ({ navigation }) => {
  if (!navigation.isFocused()) return;
  const screens = navigation.getState().routes.map(({ name }) => name);
  const priority = screens.indexOf(ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR);
  if (priority < 0) navigation.close();
  else navigation.pop(screens.length - 1 - priority);
};
