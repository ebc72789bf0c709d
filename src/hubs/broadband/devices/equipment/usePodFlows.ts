import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/**
 * Returns functions that open the flows for a Wi-Fi pod. The walkthrough reads from the store which
 * pod it is about and whether it shows only placement tips.
 */
export function usePodFlows() {
  const dispatch = useAppDispatch();
  const { navigate } = useCorvNavigation();

  function openWalkthrough({ onlyTips }: { onlyTips: boolean }) {
    dispatch(actions.setPodOnboardingOnlyPlacementTips(onlyTips));
    navigate(ScreenNames.CORV_POD_NAVIGATOR, {
      screen: ScreenNames.CORV_POD_INTRO_MODAL,
      params: { pod: '.location' },
    });
  }

  return {
    connect(reference: string) {
      dispatch(actions.setPodOnboardingReference(reference));
      // An earlier search may have been retried. This one has not, so it may end with a retry.
      const key = CorvaneUserInteractionKey.SEEN_POD_RETRY_SCREEN;
      dispatch(actions.setUserInteraction({ key, value: false }));
      openWalkthrough({ onlyTips: false });
    },
    showPlacementTips: () => openWalkthrough({ onlyTips: true }),
    rename: (reference: string) =>
      navigate(ScreenNames.CORV_POD_NAVIGATOR, {
        screen: ScreenNames.CORV_POD_RENAME_MODAL,
        params: { pod: '.edit', reference },
      }),
  };
}
