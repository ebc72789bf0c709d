import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useHasPolicy } from 'core/protection/useHasPolicy';
import { useAppDispatch, useAppSelector } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useCallback } from 'react';

const key = CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT;

export const dismissOffer = () => actions.setUserInteraction({ key, value: false });

/** Offers home insurance once after a hub's activation. It waits for no answer of the insurer. */
export function useInsuranceOffer() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ corvane }) => corvane.userInteractions[key]);
  const hasPolicy = useHasPolicy();

  useFocusEffect(
    useCallback(() => {
      if (!isDue) return;
      // Left due, an offer whose script does not load would open again at each way back, and an
      // insured customer would get it on the first day that the insurer is slow.
      dispatch(dismissOffer());
      if (hasPolicy) return;
      navigate(ScreenNames.CORV_MODAL_NAVIGATOR, {
        screen: ScreenNames.CORV_ORVO_PROTECT_UPSELL_MODAL,
      });
    }, [isDue, hasPolicy, dispatch, navigate]),
  );
}
