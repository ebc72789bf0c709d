import { type QueryState, useQueryClient } from '@tanstack/react-query';
import { type ESimQuery, useESimQuery } from 'core/operations/mobile/eSim.generated';
import { inAnyStatus, useESimPlan } from '../flow/eSimPlans';

export const REFETCH_INTERVAL = 5000;
const MAX_REFETCH_ATTEMPTS = 2;

type Responses = Pick<QueryState<ESimQuery>, 'data' | 'dataUpdateCount'>;

const isQRCodePresent = ({ data }: Responses) => !!data?.mobile?.plans?.[0]?.sim?.qrCode;

/**
 * True while the code can still arrive. Counts every cached response, whichever screen requested
 * it. Failed requests do not count.
 */
const isStillExpected = (responses: Responses) =>
  !isQRCodePresent(responses) && responses.dataUpdateCount < MAX_REFETCH_ATTEMPTS;

/**
 * Returns the QR code of a plan's SIM. Polls for it, because the code may be created a moment after
 * the eSIM was ordered.
 */
export function useQrCode(sid: string) {
  const plan = useESimPlan(sid, {
    refetchInterval: ({ state }) => isStillExpected(state) && REFETCH_INTERVAL,
  });
  // `getQueryState` does not subscribe. The change of `isFetching` re-renders after each fetch.
  const responses = useQueryClient().getQueryState<ESimQuery>(
    useESimQuery.getKey(inAnyStatus(sid)),
  );
  const { data, isPending, isFetching, isError, refetch } = plan;
  const qrCode = data?.sim?.qrCode;

  // Loading states and errors never replace a code, because the customer may be scanning it.
  return {
    qrCode,
    isLoading: !qrCode && (isPending || isFetching),
    isUnavailable: !qrCode && (!sid || isError || (!!responses && !isStillExpected(responses))),
    isFetching,
    refetch,
  };
}
