import { KovaRemoteConfig, useRemoteSetting } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useOAuth2 } from 'core/session/useOAuth2';
import { useAppDispatch, useAppSelector } from 'core/store';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { sessionReplay } from 'platform/sessionReplay';
import { useEffect, useEffectEvent } from 'react';
import { useTrackSessionStart } from 'telemetry/analytics/useTrackSessionStart';
import { allExperiments, fetchExperiments } from 'telemetry/experiments/fetchExperiments';
import { useRefetchExperiments } from 'telemetry/experiments/useRefetchExperiments';

/**
 * Turns off the masking of whole screens in session recordings. The screens mask personal data
 * themselves.
 */
function unmaskRecordings() {
  try {
    sessionReplay.setDefaultMasking(false);
  } catch {
    // The recording service has not started, which has already been logged. The customer can still
    // use the app.
  }
}

/** Reports the start of a visit and fetches the customer's experiments. */
export function useStartSession() {
  const dispatch = useAppDispatch();
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();
  const trackSessionStart = useTrackSessionStart(NON_SCREEN_LOCATIONS.ONBOARDING_WRAPPER);
  const tokens = useAppSelector(({ auth, user }) => user.isAuthenticated && auth.tokens);
  const hasExperiments = useRemoteSetting('FEATURE_FLAG_ENABLE_EXPERIMENTS');
  useRefetchExperiments();

  const start = useEffectEvent(() => {
    trackSessionStart();
    if (KovaRemoteConfig.FEATURE_FLAG_ENABLE_CONTENTSQUARE_SESSION_REPLAY) unmaskRecordings();
  });
  useEffect(() => start(), []);

  const fetchDecisions = useEffectEvent(() =>
    dispatch(fetchExperiments({ input: allExperiments, refresh, emitEvent })),
  );
  useEffect(() => {
    if (tokens && hasExperiments) fetchDecisions();
  }, [tokens, hasExperiments]);
}
