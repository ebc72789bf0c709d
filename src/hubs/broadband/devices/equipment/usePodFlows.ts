import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/**
 * Returns functions that open the pod flows. The walkthrough reads its purpose and its pod from the
 * store.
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
