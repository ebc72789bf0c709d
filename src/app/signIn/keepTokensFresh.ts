import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import type { OAuth2 } from 'core/session/useOAuth2';
import { REFRESH_INTERVAL_TIME } from 'core/signIn/createSession';
import { describeFailure } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { appState } from 'platform/appState';

const location = OAuth2DataLayerLocations.Monitor;

type Tools = Pick<OAuth2, 'refreshIfCloseToExpiry'> & Pick<DataLayer, 'emitEvent'>;

/**
 * Checks the tokens now, every minute while the app is in use, and each time the customer returns.
 * Returns a function that stops the checks.
 */
export function keepTokensFresh({ refreshIfCloseToExpiry, emitEvent }: Tools): () => void {
  let timer: ReturnType<typeof setInterval> | undefined;
  let hasEnded = false;

  const emit = (message: string) => emitEvent(EventAction.AUTH_EVENT, location, { message });

  async function check() {
    try {
      await refreshIfCloseToExpiry();
    } catch (failure) {
      const error = describeFailure(failure);
      emitEvent(EventError.AUTH_ERROR, location, { error, message: error.message });
    }
  }

  async function start() {
    await check();
    if (timer || hasEnded || !appState.isActive()) return;
    timer = setInterval(check, REFRESH_INTERVAL_TIME);
    emit('Interval started');
  }

  function stop() {
    if (!timer) return;
    clearInterval(timer);
    timer = undefined;
    emit('Interval stopped');
  }

  start();
  emit('Starting interval on app start');

  const unsubscribe = appState.subscribe((isActive) => {
    if (isActive) start();
    else stop();
    emit(
      isActive
        ? 'App returned to active state, restarting interval'
        : 'App left active state, stopping interval',
    );
  });

  return () => {
    hasEnded = true;
    unsubscribe();
    stop();
  };
}
