import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useHasPolicy } from 'core/protection/useHasPolicy';
import { useAppDispatch, useAppSelector } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { selectUser } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import { useEffect } from 'react';

const key = CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT;

export const dismissOffer = () => actions.setUserInteraction({ key, value: false });

/**
 * Offers home insurance once, after the hub has been activated. It is sold only in the United
 * Kingdom. Does not wait for the insurer's response.
 */
export function useInsuranceOffer() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ corvane }) => corvane.userInteractions[key]);
  // `useFocusEffect` would run before the tab renders the responses that arrived while it was hidden.
  const isFocused = useIsFocused();
  const hasPolicy = useHasPolicy();
  const { isUKCustomer } = useAppSelector(selectUser);

  useEffect(() => {
    if (!isDue || !isFocused) return;
    // Dismisses the offer before its screen opens. Otherwise, if the screen failed to load, the
    // offer would open again on every return to the tab. Also dismisses it for insured customers,
    // because `hasPolicy` is false whenever the insurer responds slowly.
    dispatch(dismissOffer());
    if (hasPolicy || !isUKCustomer) return;
    navigate(ScreenNames.CORV_MODAL_NAVIGATOR, {
      screen: ScreenNames.CORV_ORVO_PROTECT_UPSELL_MODAL,
    });
  }, [isDue, isFocused, hasPolicy, isUKCustomer, dispatch, navigate]);
}
