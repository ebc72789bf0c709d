import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { showToast } from 'design/toast';
import { elements } from 'helpers/analyticsKeys';
import type { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { CorvNavigation } from '../opening';

/** What a step has to work with. */
export type Tools = Pick<ReturnType<typeof useAnalytics>, 'trackPress'> & {
  queryClient: QueryClient;
  corvQueryKey: QueryKey;
  navigation: CorvNavigation;
};

/** One thing that follows a change. The next step waits for the promise that it returns. */
export type Step<Outcome = unknown> = (given: Tools & Outcome) => unknown;

/** Asks a query again and waits for it, unless there is no network to wait for. */
export const refetch =
  (queryKey: QueryKey): Step =>
  ({ queryClient }) =>
    queryClient.invalidateQueries({ queryKey });

/** Thrown by a change that no longer fits what the hub holds, which another phone has changed. */
export class OutdatedChange extends Error {}

/**
 * Marks a query as stale after a failed change, because the change may have been made and only its
 * response lost. The next page that uses the query refetches it. After an `OutdatedChange`, open
 * pages refetch at once, so that they show why the change failed.
 */
export const markStale =
  (queryKey: QueryKey): Step<{ error: unknown }> =>
  ({ queryClient, error }) =>
    queryClient.invalidateQueries({
      queryKey,
      refetchType: error instanceof OutdatedChange ? 'active' : 'none',
    });

/** Waits until the pages can show the change. */
export const refetchHub: Step = (tools) => refetch(tools.corvQueryKey)(tools);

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

/** A customer who has left meanwhile stays where they are. */
const leaveBy =
  (way: 'goBack' | 'close'): Step =>
  ({ navigation }) =>
    navigation.isFocused() && navigation[way]();

export const goBack = leaveBy('goBack');
/** Leaves the whole flow. */
export const close = leaveBy('close');
