import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';

const key = CorvaneUserInteractionKey.DISMISSED_FEATURE_ONBOARDING;

/** Takes the invitation to finish the set-up off the Broadband tab, for good. */
export function useDismissSetUp() {
  const dispatch = useAppDispatch();
  return () => void dispatch(actions.setUserInteraction({ key }));
}
