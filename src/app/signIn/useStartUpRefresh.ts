import { useQueryClient } from '@tanstack/react-query';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useGatewayRequest } from 'core/gateway/request';
import { UserProfileDocument, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { useOAuth2 } from 'core/session/useOAuth2';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { SPLASH_TIMEOUT } from 'helpers/timeLimits';
import { within } from 'helpers/within';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Refreshes the tokens of a signed-in customer at app start. Returns true once the app can open.
 */
export function useStartUpRefresh(isAuthenticated: boolean): boolean {
  const [isReady, setIsReady] = useState(!isAuthenticated);
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();
  const queryClient = useQueryClient();
  const request = useGatewayRequest(UserProfileDocument);

  // The tabs need the profile, so fetch it while they render.
  const askForProfile = useEffectEvent(() => {
    const queryKey = useUserProfileQuery.getKey({});
    queryClient.prefetchQuery({ queryKey, queryFn: (caller) => request({}, caller) });
  });

  const start = useEffectEvent(async () => {
    if (isReady) return;
    try {
      const tokens = await within(SPLASH_TIMEOUT, refresh());
      if (tokens) askForProfile();
    } catch (failure) {
      emitEvent(EventError.AUTH_ERROR, OAuth2DataLayerLocations.Wrapper, {
        message: 'Error when refreshing on app start',
        error: describeFailure(failure),
      });
    }
    // Wait until the request has been sent, because rendering the tabs blocks the thread.
    setTimeout(() => setIsReady(true));
  });
  useEffect(() => {
    start();
  }, []);

  return isReady;
}
