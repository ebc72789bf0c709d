import { useFocusEffect } from '@react-navigation/native';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

/** Starts the clock at the screen's first focus: beneath a repeated guide it would run out unseen. */
export function useStartActivation() {
  const dispatch = useAppDispatch();
  const { isHubActivating } = useTimeDependentCorvane();
  const hasStarted = useRef(false);

  const start = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (!isHubActivating) dispatch(actions.startActivationTimer());
  });
  useFocusEffect(useCallback(() => start(), []));
  // Whoever leaves from that guide finds the way back by the tile that shows while the clock runs.
  useEffect(() => () => start(), []);
}
