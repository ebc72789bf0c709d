import { type QueryState, useQueryClient } from '@tanstack/react-query';
import { type ESimQuery, useESimQuery } from 'core/operations/mobile/eSim.generated';
import { inAnyStatus, useESimPlan } from '../flow/eSimPlans';

export const REFETCH_INTERVAL = 5000;
const MAX_REFETCH_ATTEMPTS = 2;

type Answers = Pick<QueryState<ESimQuery>, 'data' | 'dataUpdateCount'>;

const isQRCodePresent = ({ data }: Answers) => !!data?.mobile?.plans?.[0]?.sim?.qrCode;

/** Every answer in the cache counts, whichever screen has asked for it. Failures do not. */
const isStillExpected = (answers: Answers) =>
  !isQRCodePresent(answers) && answers.dataUpdateCount < MAX_REFETCH_ATTEMPTS;

/** The QR code of a plan's SIM, which may be made a moment after the eSIM was ordered. */
export function useQrCode(sid: string) {
  const plan = useESimPlan(sid, {
    refetchInterval: ({ state }) => isStillExpected(state) && REFETCH_INTERVAL,
  });
  // Read anew whenever a fetch ends, since `isFetching` changes.
  const answers = useQueryClient().getQueryState<ESimQuery>(useESimQuery.getKey(inAnyStatus(sid)));
  const { data, isPending, isFetching, isError, refetch } = plan;
  const qrCode = data?.sim?.qrCode;

  // A code that is there may be under a camera: nothing takes it away.
  return {
    qrCode,
    isLoading: !qrCode && (isPending || isFetching),
    isLost: !qrCode && (!sid || isError || (!!answers && !isStillExpected(answers))),
    isFetching,
    refetch,
  };
}
