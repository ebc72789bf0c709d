import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useState } from 'react';
import { useCorvNavigation } from '../../../network/opening';

/** The pages of the walk take turns on one screen, so it keeps its own way back. */
export function useIntroPages(pod: string) {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useCorvNavigation();
  const { podOnboarding } = useCorvane();
  const [history, setHistory] = useState([pod]);
  if (pod !== history.at(-1)) {
    setHistory(pod === history.at(-2) ? history.slice(0, -1) : [...history, pod]);
  }

  // The full walk is about no pod in particular, whatever an earlier visit has left behind.
  const isFullWalk = history[0] === '.connect';
  useEffect(() => {
    if (!isFullWalk) return;
    dispatch(actions.setPodOnboardingReference(''));
    dispatch(actions.setPodOnboardingOnlyPlacementTips(false));
  }, [isFullWalk, dispatch]);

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
    /** Absent where the editors' link leads on. */
    onNext: endsHere ? leave : undefined,
  };
}
