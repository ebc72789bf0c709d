import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useState } from 'react';
import { useCorvNavigation } from '../../../network/opening';

/**
 * Holds the history of the introduction's pages. They are all shown on one screen, so they are not
 * in the back stack.
 */
export function useIntroPages(pod: string) {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useCorvNavigation();
  const { podOnboarding } = useCorvane();
  const [history, setHistory] = useState([pod]);
  if (pod !== history.at(-1)) {
    setHistory(pod === history.at(-2) ? history.slice(0, -1) : [...history, pod]);
  }

  // The full introduction is not about one particular Wi-Fi pod, so clear the pod that an earlier
  // visit has stored.
  const isFullIntro = history[0] === '.connect';
  useEffect(() => {
    if (!isFullIntro) return;
    dispatch(actions.setPodOnboardingReference(''));
    dispatch(actions.setPodOnboardingOnlyPlacementTips(false));
  }, [isFullIntro, dispatch]);

  function leave() {
    dispatch(actions.setPodOnboardingOnlyPlacementTips(false));
    goBack();
  }

  function stepBack() {
    const previous = history.at(-2);
    if (previous === undefined) leave();
    else navigate(ScreenNames.CORV_POD_INTRO_MODAL, { pod: previous });
  }

  const endsHere = podOnboarding?.onlyPlacementTips && pod === '.signal';
  return {
    stepBack,
    /** If undefined, the button opens the link that is set in the content. */
    onNext: endsHere ? leave : undefined,
  };
}
