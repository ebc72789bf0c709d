import { useQueryClient } from '@tanstack/react-query';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useGatewayRequest } from 'core/gateway/request';
import { UserProfileDocument, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { useOAuth2 } from 'core/session/useOAuth2';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { within } from 'helpers/within';
import { useEffect, useEffectEvent, useState } from 'react';

/** A provider that does not answer keeps nobody out: the refresh then goes on behind the app. */
const SPLASH_TIMEOUT = 5000;

/** Renews the tokens of a customer who is signed in when the app starts. True once it may open. */
export function useStartUpRefresh(isAuthenticated: boolean): boolean {
  const [isReady, setIsReady] = useState(!isAuthenticated);
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();
  const queryClient = useQueryClient();
  const request = useGatewayRequest(UserProfileDocument);

  // The tabs wait for the profile: it can be on its way while they are drawn.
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
    // The request has to get away first: drawing the tabs keeps the app busy.
    setTimeout(() => setIsReady(true));
  });
  useEffect(() => {
    start();
  }, []);

  return isReady;
}
