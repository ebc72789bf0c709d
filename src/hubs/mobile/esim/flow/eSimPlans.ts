import type { UseQueryOptions } from '@tanstack/react-query';
import { MobilePrimaryStatus } from 'core/gateway/schema';
import {
  type ESimQuery,
  type ESimQueryVariables,
  useESimQuery,
} from 'core/operations/mobile/eSim.generated';
import { askAgainAfterHalf, getPlans } from '../../ground/halfAnswers';

export const selectFirstPlan = (answer: ESimQuery) => getPlans(answer)[0];

export type ESimPlan = NonNullable<ReturnType<typeof selectFirstPlan>>;

/** The same for all screens of a plan, so that one answer serves them all. Null asks for every plan. */
export const inAnyStatus = (sid: string | null) => ({
  status: Object.values(MobilePrimaryStatus),
  sid,
});

type Options<Data> = Pick<
  UseQueryOptions<ESimQuery, unknown, Data>,
  'enabled' | 'refetchInterval' | 'select'
>;

export function useESims<Data>(variables: ESimQueryVariables, options: Options<Data>) {
  const query = useESimQuery(variables, { ...options, refetchOnMount: askAgainAfterHalf });
  // Whoever tries again sees that it works, after half an answer too.
  return { ...query, isPending: query.isPending || (query.isLoadingError && query.isFetching) };
}

/** Without an id nothing is asked: the gateway would answer with every plan. */
export const useESimPlan = (sid: string, options?: Pick<Options<unknown>, 'refetchInterval'>) =>
  useESims(inAnyStatus(sid), { ...options, select: selectFirstPlan, enabled: sid !== '' });
