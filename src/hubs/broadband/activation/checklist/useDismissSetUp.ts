import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';

const key = CorvaneUserInteractionKey.DISMISSED_FEATURE_ONBOARDING;

/** Returns a function that permanently removes the set-up tile from the Broadband tab. */
export function useDismissSetUp() {
  const dispatch = useAppDispatch();
  return () => void dispatch(actions.setUserInteraction({ key }));
}
