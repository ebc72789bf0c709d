import { isAxiosError } from 'axios';
import { partyIdAccountLinking } from 'config/copy/signIn';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { getIdentityTokens, getKvtTokens } from 'core/session/appServices';
import { rememberSignIn } from 'core/session/signInNumber';
import type { RootState } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { createContext } from 'react';
import { useStore } from 'react-redux';

const { noPartyIdFound } = partyIdAccountLinking;

/** While the app is still asking for the party id by itself, nobody is invited to link. */
export const IsLookingUpPartyId = createContext(false);

const isNotLinked = (failure: unknown) =>
  isAxiosError(failure) &&
  failure.response?.status === 404 &&
  failure.response.data?.message === noPartyIdFound;

/** Asks for the id that ties the sign-in to the customer records, and stores it. Never rejects. */
export function useLookUpPartyId(location: string) {
  const store = useStore<RootState>();
  const { emitEvent, startTrace, endTrace } = useDataLayer();

  /** Mobile customers are on record with a service of their own. */
  return async (isMobile: boolean) => {
    const token = store.getState().auth.oAuth2Tokens?.accessToken;
    if (!token) return;
    const isSameSignIn = rememberSignIn();
    const traceUtilities = { startTrace, endTrace };
    const endpoint = isMobile ? 'KVT Endpoint' : 'Identity Endpoint';
    try {
      const { partyId } = await (isMobile
        ? getKvtTokens({ OAuthToken: token, traceUtilities })
        : getIdentityTokens({ authCode: token, traceUtilities }));
      if (!isSameSignIn()) return;
      const { tokens } = store.getState().auth;
      if (partyId) store.dispatch(setAuth({ tokens: { ...tokens, partyID: partyId } }));
      emitEvent(EventAction.AUTH_EVENT, location, { message: `${endpoint} Successful` });
    } catch (failure) {
      if (!isSameSignIn()) return;
      const [event, reason] = isNotLinked(failure)
        ? [EventAction.AUTH_EVENT, noPartyIdFound]
        : [EventError.AUTH_ERROR, convertErrorToString(failure)];
      emitEvent(event, location, { message: `${endpoint} Failed: ${reason}` });
    }
  };
}
