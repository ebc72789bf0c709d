import { useIsConnected } from 'platform/network/useIsConnected';
import { useEffect, useEffectEvent, useRef } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

const { hubOnboardingActivated, hubOnboardingEntry } = adobeTargetLocations;

/**
 * Reports that the hub is plugged in, so that the Broadband tab no longer offers the set-up. The
 * report can fail while the phone changes from the old hub to the new one, so it is sent again when
 * the network returns and when the hub is ready.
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
