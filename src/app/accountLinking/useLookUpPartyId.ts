import { isAxiosError } from 'axios';
import { partyIdAccountLinking } from 'config/copy/signIn';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { mayPass } from 'core/gateway/failures';
import { SignedOut } from 'core/session/sendForCustomer';
import { getIdentityTokens, getKvtTokens } from 'core/signIn/appServices';
import type { RootState } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { createContext } from 'react';
import { useStore } from 'react-redux';

const { noPartyIdFound } = partyIdAccountLinking;

/**
 * True while the app may still find the party id itself. The customer is not invited to link their
 * account during this time.
 */
export const IsLookingUpPartyId = createContext(false);

const isNotLinked = (failure: unknown) =>
  isAxiosError(failure) &&
  failure.response?.status === 404 &&
  failure.response.data?.message === noPartyIdFound;

/**
 * Returns a function that fetches the customer's party id and stores it. Never rejects, but resolves to
 * false if it is still unknown whether the customer has one.
 */
export function useLookUpPartyId(location: string) {
  const store = useStore<RootState>();
  const { emitEvent, startTrace, endTrace } = useDataLayer();

  /** Mobile customers have a lookup service of their own. */
  return async (isMobile: boolean) => {
    const token = store.getState().auth.oAuth2Tokens?.accessToken;
    if (!token) return false;
    const traceUtilities = { startTrace, endTrace };
    const endpoint = isMobile ? 'KVT Endpoint' : 'Identity Endpoint';
    try {
      const { partyId } = await (isMobile
        ? getKvtTokens({ OAuthToken: token, traceUtilities })
        : getIdentityTokens({ authCode: token, traceUtilities }));
      const { tokens } = store.getState().auth;
      if (partyId) store.dispatch(setAuth({ tokens: { ...tokens, partyID: partyId } }));
      emitEvent(EventAction.AUTH_EVENT, location, { message: `${endpoint} Successful` });
      return true;
    } catch (failure) {
      if (failure instanceof SignedOut) return false;
      const [event, reason] = isNotLinked(failure)
        ? [EventAction.AUTH_EVENT, noPartyIdFound]
        : [EventError.AUTH_ERROR, convertErrorToString(failure)];
      emitEvent(event, location, { message: `${endpoint} Failed: ${reason}` });
      return !mayPass(failure);
    }
  };
}
