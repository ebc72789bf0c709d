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
export function useOpenStep() {
  const { push } = useCorvNavigation();
  const dispatch = useAppDispatch();
  const { isHubReady } = useCorvane();
  return (screenName?: string) => {
    if (screenName !== ACTIVATING) {
      push(ScreenNames.CORV_HUB_ONBOARDING_MODAL, { screenName });
      return;
    }
    // Starts the activation timer again even if it is already running, because the customer has
    // only just plugged in the hub, perhaps for a second time.
    if (!isHubReady) dispatch(actions.startActivationTimer());
    push(ScreenNames.CORV_HUB_ACTIVATING_MODAL);
  };
}
