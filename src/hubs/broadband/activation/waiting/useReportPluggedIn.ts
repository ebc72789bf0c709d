import { useIsConnected } from 'platform/network/useIsConnected';
import { useEffect, useEffectEvent, useRef } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

const { hubOnboardingActivated, hubOnboardingEntry } = adobeTargetLocations;

/**
 * Takes the invitation to set up the hub off the Broadband tab. Between two hubs the word may not
 * get through, so it is sent again when the network is back, and when the hub is ready.
 */
export function useReportPluggedIn(isHubReady: boolean) {
  const { updateTargetData } = useTarget();
  const { isConnected } = useIsConnected();
  const isTaken = useRef(false);

  const report = useEffectEvent(async () => {
    if (isTaken.current) return;
    isTaken.current = await updateTargetData(
      hubOnboardingActivated,
      { bb_hub_onboarding: 'activated' },
      [hubOnboardingActivated, hubOnboardingEntry],
    );
  });
  useEffect(() => {
    if (isConnected || isHubReady) report();
  }, [isConnected, isHubReady]);
}
