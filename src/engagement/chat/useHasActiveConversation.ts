import { useFocusEffect } from '@react-navigation/native';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { getSignInSignal } from 'core/session/currentSignIn';
import { hasExpiredToken } from 'core/signIn/useReplaceExpiredToken';
import { type RootState, useAppDispatch, useAppSelector } from 'core/store';
import { setHasActiveConversation, setUnreadMessagesCount } from 'core/store/uiSlice';
import { EventError } from 'helpers/events';
import { appState } from 'platform/appState';
import { chat } from 'platform/chat';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { setLivePersonAuthToken } from './authentication';
import { chatCleanUp } from './chatCleanUp';
import { emitFailure } from './emitFailure';
import { useLivePerson } from './useLivePerson';

const location = 'hook.useHasActiveConversation';

/**
 * Returns whether the customer has an open conversation. Checks again each time the screen gains
 * focus or the app returns to the foreground.
 */
export function useHasActiveConversation() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { emitEvent } = useDataLayer();
  const { initialized } = useLivePerson();
  const token = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);
  const idToken = useAppSelector(({ auth }) => auth.oAuth2Tokens?.idToken);
  const isActive = useAppSelector(({ ui }) => ui.livePerson.hasActiveConversation);

  const check = useCallback(async () => {
    if (!initialized || !token) return;
    const signIn = getSignInSignal();

    const hasOne = await chatCleanUp
      .settle()
      .then(() => chat.hasActiveConversation())
      .catch(emitFailure(emitEvent, EventError.LP_HAS_ACTIVE_CONV_ERROR, location));
    if (hasOne === null || signIn.aborted) return;
    dispatch(setHasActiveConversation(hasOne));
    // A new token starts the check again.
    if (!hasOne || hasExpiredToken(getState())) return;
    if (!(await setLivePersonAuthToken({ token, idToken }, emitEvent))) return;

    const unread = await chat
      .getUnreadMessagesCount()
      .catch(emitFailure(emitEvent, EventError.LP_GET_UNREAD_COUNT_ERROR, location));
    if (unread !== null && !signIn.aborted) dispatch(setUnreadMessagesCount(unread));
  }, [initialized, token, idToken, dispatch, getState, emitEvent]);

  useFocusEffect(useCallback(() => void check(), [check]));
  useEffect(() => appState.subscribe((isInUse) => isInUse && check()), [check]);

  return { hasActiveConversation: initialized && isActive };
}
