import { fetchFirebase } from 'config/remote';
import { useLogger } from 'core/logger/useLogger';
import { useAppDispatch } from 'core/store';
import { setAppStatusState } from 'core/store/appStatusSlice';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { appState } from 'platform/appState';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useTrackSessionStart } from 'telemetry/analytics/useTrackSessionStart';
import { getRemoteConfigAppStatus } from './getRemoteConfigAppStatus';
import { useTrackSessionEnd } from './useTrackSessionEnd';

const location = NON_SCREEN_LOCATIONS.APP_STATUS_CHECK;

/**
 * Fetches the remote settings at app start and each time the customer returns. Also reports when a
 * visit starts and ends.
 */
export function useAppStatusCheck() {
  const dispatch = useAppDispatch();
  const logger = useLogger();
  const trackSessionStart = useTrackSessionStart(location);
  const trackSessionEnd = useTrackSessionEnd(location);

  const setAppStatusWithCheck = useCallback(async () => {
    try {
      await fetchFirebase();
      dispatch(setAppStatusState(getRemoteConfigAppStatus()));
    } catch {
      // If the fetch fails, the previous settings still apply.
    }
  }, [dispatch]);

  const leave = useEffectEvent(trackSessionEnd);
  const flushLogs = useEffectEvent(() => logger.forceFlush());
  const comeBack = useEffectEvent(() => {
    trackSessionStart();
    setAppStatusWithCheck();
  });

  useEffect(() => {
    setAppStatusWithCheck();
    let wasActive = appState.isActive();
    return appState.subscribe((isActive, state) => {
      if (wasActive && !isActive) leave();
      if (state === 'background') flushLogs();
      if (!wasActive && isActive) comeBack();
      wasActive = isActive;
    });
  }, [setAppStatusWithCheck]);

  return { setAppStatusWithCheck };
}
