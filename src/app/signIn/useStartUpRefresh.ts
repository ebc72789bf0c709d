import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { useOAuth2 } from 'core/session/useOAuth2';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { within } from 'helpers/within';
import { useEffect, useEffectEvent, useState } from 'react';

/** A provider that does not answer keeps nobody out: the refresh then goes on behind the app. */
const LONGEST_SPLASH = 5000;

/** Renews the tokens of a customer who is signed in when the app starts. True once it may open. */
export function useStartUpRefresh(isAuthenticated: boolean): boolean {
  const [isReady, setIsReady] = useState(!isAuthenticated);
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();

  const start = useEffectEvent(async () => {
    if (isReady) return;
    try {
      await within(LONGEST_SPLASH, refresh());
    } catch (failure) {
      emitEvent(EventError.AUTH_ERROR, OAuth2DataLayerLocations.Wrapper, {
        message: 'Error when refreshing on app start',
        error: describeFailure(failure),
      });
    }
    setIsReady(true);
  });
  useEffect(() => {
    start();
  }, []);

  return isReady;
}
