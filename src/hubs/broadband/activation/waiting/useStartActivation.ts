import { useFocusEffect } from '@react-navigation/native';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { useCallback, useEffectEvent, useRef } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

const { hubOnboardingActivated, hubOnboardingEntry } = adobeTargetLocations;

/** Starts the clock at the screen's first focus: beneath a repeated guide it would run out unseen. */
export function useStartActivation() {
  const dispatch = useAppDispatch();
  const { isHubActivating } = useTimeDependentCorvane();
  const { updateTargetData } = useTarget();
  const hasStarted = useRef(false);

  const start = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (!isHubActivating) dispatch(actions.startActivationTimer());
    // Takes the invitation to set up the hub off the Broadband tab.
    updateTargetData(hubOnboardingActivated, { bb_hub_onboarding: 'activated' }, [
      hubOnboardingActivated,
      hubOnboardingEntry,
    ]);
  });
  useFocusEffect(useCallback(() => start(), []));
}
