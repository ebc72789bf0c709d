import { hubs } from 'helpers/analyticsKeys';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

/** Tracks once that the journey is shown. */
export function useTrackJourney(screenName: string) {
  const { trackHub } = useAnalytics();
  const track = useEffectEvent(() => trackHub(hubs.onboarding, screenName));
  useEffect(() => track(), []);
}
