import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { useEffect, useEffectEvent } from 'react';

/** Starts the activation timer when the screen opens, unless the timer is already running. */
export function useStartActivation() {
  const dispatch = useAppDispatch();
  const { isHubActivating } = useTimeDependentCorvane();

  const start = useEffectEvent(() => {
    if (!isHubActivating) dispatch(actions.startActivationTimer());
  });
  useEffect(() => start(), []);
}
