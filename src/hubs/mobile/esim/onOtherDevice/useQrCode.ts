import { type QueryState, useQueryClient } from '@tanstack/react-query';
import { type ESimQuery, useESimQuery } from 'core/operations/mobile/eSim.generated';
import { inAnyStatus, REFETCH_INTERVAL, useESimPlan } from '../flow/eSimPlans';

const MAX_REFETCH_ATTEMPTS = 2;

type Responses = Pick<QueryState<ESimQuery, unknown>, 'data' | 'dataUpdateCount'>;

const isQRCodePresent = ({ data }: Responses) => !!data?.mobile?.plans?.[0]?.sim?.qrCode;

/**
 * True until the QR code has arrived or the maximum number of responses is reached. Responses to
 * other screens' requests count too, but failed requests do not.
 */
const isStillExpected = (responses: Responses) =>
  !isQRCodePresent(responses) && responses.dataUpdateCount < MAX_REFETCH_ATTEMPTS;

/**
 * Polls for the QR code of a plan's SIM, because it may be created a moment after the eSIM was
 * ordered. A failed request is retried like that of any other query.
 */
export const pollForQrCode = ({ state }: { state: QueryState<ESimQuery, unknown> }) =>
  state.status === 'success' && isStillExpected(state) && REFETCH_INTERVAL;

/** Returns the QR code of a plan's SIM. */
export function useQrCode(sid: string) {
  const plan = useESimPlan(sid, { refetchInterval: pollForQrCode });
  // `getQueryState` does not subscribe to the query. This component still re-renders after each
  // fetch, because `isFetching` changes.
  const responses = useQueryClient().getQueryState<ESimQuery>(
    useESimQuery.getKey(inAnyStatus(sid)),
  );
  const { data, isPending, isFetching, isError, refetch } = plan;
  const qrCode = data?.sim?.qrCode;

  // A loading state or error never replaces a visible QR code, because the customer may be scanning
  // it.
  return {
    qrCode,
    isLoading: !qrCode && (isPending || isFetching),
    isUnavailable: !qrCode && (!sid || isError || (!!responses && !isStillExpected(responses))),
    isFetching,
    refetch,
  };
}
