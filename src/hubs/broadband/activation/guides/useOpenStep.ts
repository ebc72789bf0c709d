import { getTimeElapsedCorvaneState } from 'core/homeWifi/activationWindows';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { ACTIVATING } from './data/step';

/**
 * Returns a function that opens a step, or the start of the guide if no step is given. Each step is
 * pushed above the previous one, so that the back arrow returns through the steps that the customer
 * has seen.
 */
export function useOpenStep({ isInGuide = false } = {}) {
  const { push } = useCorvNavigation();
  const dispatch = useAppDispatch();
  const corvane = useCorvane();

  return (screenName?: string) => {
    // Calculated at the press, because the customer may have spent minutes on the current step.
    const { hasActivationTimedOut, isWithinFeatureOnboardingWindow } =
      getTimeElapsedCorvaneState(corvane);
    const isPluggedIn = screenName === ACTIVATING;
    // The end of the guide is a new attempt. Customers who leave the guide early still need the old
    // start, because the tile that leads back to the set-up depends on it. A hub that is already
    // plugged in continues the last attempt, unless that was weeks ago, for an earlier hub.
    const isNewAttempt = isPluggedIn && (isInGuide || !isWithinFeatureOnboardingWindow);
    if (hasActivationTimedOut && isNewAttempt) dispatch(actions.clearActivationTimer());

    if (isPluggedIn) push(ScreenNames.CORV_HUB_ACTIVATING_MODAL);
    else push(ScreenNames.CORV_HUB_ONBOARDING_MODAL, { screenName });
  };
}
