import { useIsFocused } from '@react-navigation/native';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { useEffect, useEffectEvent } from 'react';

/**
 * Starts the activation timer when the screen opens, unless the timer is already running. Waits
 * while another screen covers this one, because that can be the guide for another attempt.
 */
export function useStartActivation() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { isHubActivating } = useTimeDependentCorvane();

  const start = useEffectEvent(() => {
    if (!isHubActivating) dispatch(actions.startActivationTimer());
  });
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused]);
}
