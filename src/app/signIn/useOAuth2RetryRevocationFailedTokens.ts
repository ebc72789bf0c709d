import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { useOAuth2 } from 'core/session/useOAuth2';
import type { RootState } from 'core/store';
import {
  clearAuth,
  clearRevocationFailedOAuth2Token,
  setRevocationFailedOAuth2Token,
} from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

const location = OAuth2DataLayerLocations.Unrevoked;

/** Revokes the tokens that could not be revoked at an earlier sign-out. Runs once, at app start. */
export function useOAuth2RetryRevocationFailedTokens() {
  const { revoke } = useOAuth2();
  const { emitEvent } = useDataLayer();
  const store = useStore<RootState>();
  const emit = (message: string) => emitEvent(EventAction.AUTH_EVENT, location, { message });

  async function retry(token: string) {
    const forget = () => store.dispatch(clearRevocationFailedOAuth2Token(token));
    if (!token || typeof token !== 'string') {
      forget();
      emit('Removed an invalid value from the unrevoked tokens');
      return;
    }
    try {
      await revoke(token);
      forget();
      emit('Success');
    } catch (failure) {
      emitEvent(EventError.AUTH_ERROR, location, { error: describeFailure(failure) });
    }
  }

  // The keychain is slower than plain storage. If the app is closed during a sign-out, the keychain
  // can therefore still contain the customer's token. Adds that token to the list of tokens to
  // revoke.
  function listAbandonedToken() {
    const { user, auth } = store.getState();
    const token = auth.oAuth2Tokens?.refreshToken;
    if (user.isAuthenticated || !token) return;
    store.dispatch(setRevocationFailedOAuth2Token(token));
    store.dispatch(clearAuth());
  }

  const retryAll = useEffectEvent(() => {
    listAbandonedToken();
    const tokens = store.getState().auth.revocationFailedOAuth2Tokens ?? [];
    if (tokens.length === 0) return;
    emit(`User had ${tokens.length} unrevoked tokens`);
    tokens.forEach(retry);
  });
  useEffect(() => {
    retryAll();
  }, []);
}
