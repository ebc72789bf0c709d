import {
  ACTIVATION_LONG_WAIT_THRESHOLD,
  ACTIVATION_WAIT_TIMEOUT,
  FEATURE_ONBOARDING_PERIOD,
  POST_ACTIVATION_PERIOD,
} from 'core/products/timings';
import { differenceInDays } from 'date-fns/differenceInDays';
import type { CorvanePlatformState } from './selectCorvaneState';

type Facts = Pick<
  CorvanePlatformState,
  'hubActivationStartTime' | 'isHubReady' | 'userInteractions'
>;

/**
 * Returns the parts of a hub's activation state that depend on the time since the customer started
 * it.
 */
export function getTimeElapsedCorvaneState({
  hubActivationStartTime: start,
  isHubReady,
  userInteractions,
}: Facts) {
  const now = Date.now();
  const hasStarted = start !== null;
  const minutes = hasStarted ? Math.ceil((now - start) / 60_000) : Infinity;
  const days = hasStarted ? differenceInDays(now, start) : Infinity;

  const isWithinActivationWindow = minutes < ACTIVATION_WAIT_TIMEOUT;
  // Also true without a hub in the portfolio, which may be late. Otherwise, the wait never times out.
  const isHubActivating = !isHubReady && hasStarted;
  const isWithinFeatureOnboardingWindow = days < FEATURE_ONBOARDING_PERIOD;
  // Compare with false, because an undefined flag counts as "seen".
  const showActivatedTile =
    days < POST_ACTIVATION_PERIOD &&
    userInteractions.hasSeenHubActivationSuccessTile === false &&
    userInteractions.hasSeenConnectDevicesScreen === false;

  return {
    elapsedActivationTime: minutes,
    isWithinActivationWindow,
    isLongWait: hasStarted && minutes >= ACTIVATION_LONG_WAIT_THRESHOLD,
    isHubActivating,
    shouldPoll: isHubActivating && isWithinActivationWindow,
    hasActivationTimedOut: isHubActivating && !isWithinActivationWindow,
    isWithinPostActivationWindow: isHubReady && days < POST_ACTIVATION_PERIOD,
    isWithinFeatureOnboardingWindow,
    showActivatedTile,
    isFeatureOnboardingAvailable:
      isHubReady && isWithinFeatureOnboardingWindow && !showActivatedTile,
  };
}
