import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { ACTIVATING } from './data/step';

/** Each step stays beneath the next, so the back arrow retraces the customer's own path. */
export function useOpenStep() {
  const { push } = useCorvNavigation();
  return (screenName: string) => {
    if (screenName === ACTIVATING) push(ScreenNames.CORV_HUB_ACTIVATING_MODAL);
    else push(ScreenNames.CORV_HUB_ONBOARDING_MODAL, { screenName });
  };
}
