import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { ACTIVATING } from './data/step';

/**
 * Opens a step, or the guide at its start if none is named. Each step stays beneath the next, so
 * the back arrow retraces the customer's own path.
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
    // The hub has only just been plugged in, perhaps for the second time.
    if (!isHubReady) dispatch(actions.startActivationTimer());
    push(ScreenNames.CORV_HUB_ACTIVATING_MODAL);
  };
}
