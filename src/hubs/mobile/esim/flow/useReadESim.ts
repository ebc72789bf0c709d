import { eSim } from 'config/copy/eSim';
import { refetchNow } from 'core/loading/refetchNow';
import { getSignInSignal } from 'core/session/currentSignIn';
import { showToast } from 'design/toast';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { within } from 'helpers/within';
import type { ESimPlan, useESimPlan } from './eSimPlans';
import { useESimNavigation } from './useESimNavigation';
import { useRefetchSims } from './useRefetchSims';

/**
 * Returns a function that refetches a plan before its eSIM is used, because a replacement has other
 * codes, and each code works only once. If a device has already installed the eSIM, says so, closes
 * the flow and returns undefined.
 */
export function useReadESim({ isEnabled, data, refetch }: ReturnType<typeof useESimPlan>) {
  const { closeFlow } = useESimNavigation();
  const refetchSims = useRefetchSims();

  return async function readESim() {
    const signIn = getSignInSignal();
    let plan: Partial<ESimPlan> = data ?? {};
    // If the gateway does not respond, the last codes most likely still work.
    if (isEnabled) plan = await within(LOADING_TIMEOUT, refetchNow({ refetch })).catch(() => plan);
    if (signIn.aborted) return undefined;
    // Null means that there is nothing left to install. Undefined is unknown.
    if (plan.availableSim !== null) return plan;

    showToast(eSim.toast.alreadyInstalled);
    closeFlow();
    refetchSims();
    return undefined;
  };
}
