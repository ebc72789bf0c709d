import { MobilePrimaryStatus } from 'core/gateway/schema';
import { type ESimQuery, useESimQuery } from 'core/operations/mobile/eSim.generated';

export const selectPlans = ({ mobile }: ESimQuery) => mobile?.plans;

export const selectFirstPlan = (answer: ESimQuery) => selectPlans(answer)?.[0];

export type ESimPlan = NonNullable<ReturnType<typeof selectFirstPlan>>;

/** The same for all screens of a plan, so that one answer serves them all. Null asks for every plan. */
export const inAnyStatus = (sid: string | null) => ({
  status: Object.values(MobilePrimaryStatus),
  sid,
});

type Options = Pick<NonNullable<Parameters<typeof useESimQuery>[1]>, 'refetchInterval'>;

/** Without an id nothing is asked: the gateway would answer with every plan. */
export const useESimPlan = (sid: string, options?: Options) =>
  useESimQuery(inAnyStatus(sid), { ...options, select: selectFirstPlan, enabled: sid !== '' });
