import type { QueryState, UseQueryOptions } from '@tanstack/react-query';
import { MobilePrimaryStatus } from 'core/gateway/schema';
import {
  type ESimQuery,
  type ESimQueryVariables,
  useESimQuery,
} from 'core/operations/mobile/eSim.generated';
import { getPlans } from '../../shared/partialResponses';

const selectFirstPlan = (response: ESimQuery) => getPlans(response)[0];

export type ESimPlan = NonNullable<ReturnType<typeof selectFirstPlan>>;

/**
 * Returns the query variables for one plan, or for all plans if the id is null. All screens that
 * show a plan use the same variables, so that they share one cached response.
 */
export const inAnyStatus = (sid: string | null) => ({
  status: Object.values(MobilePrimaryStatus),
  sid,
});

type Options<Data> = Pick<
  UseQueryOptions<ESimQuery, unknown, Data>,
  'enabled' | 'refetchInterval' | 'select'
>;

export function useESims<Data>(variables: ESimQueryVariables, options: Options<Data>) {
  const query = useESimQuery(variables, options);
  // After a partial response, React Query does not count a retry as pending, because the partial
  // response is cached. Counts the retry as pending, so that the loading state appears.
  return { ...query, isPending: query.isPending || (query.isLoadingError && query.isFetching) };
}

/** Milliseconds until codes that are not ready are requested again. */
export const REFETCH_INTERVAL = 5000;

/**
 * Polls while the gateway returns null for a code, because a new eSIM is not ready at once. Each
 * pause is longer than the one before.
 */
function pollForCodes({ state }: { state: QueryState<ESimQuery, unknown> }) {
  const sim = state.data?.mobile?.plans?.[0]?.availableSim;
  const isReady = !sim || (sim.qrCode && sim.smdpHostAddress && sim.matchingId);
  return state.status === 'success' && !isReady && REFETCH_INTERVAL * state.dataUpdateCount;
}

/** Sends no request without an id, because the gateway would return every plan. */
export const useESimPlan = (sid: string, options?: Pick<Options<unknown>, 'refetchInterval'>) =>
  useESims(inAnyStatus(sid), {
    refetchInterval: pollForCodes,
    ...options,
    select: selectFirstPlan,
    enabled: sid !== '',
  });
