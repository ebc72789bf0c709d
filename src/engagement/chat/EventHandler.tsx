import { useQueryClient } from '@tanstack/react-query';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { hasExpiredToken } from 'core/signIn/useReplaceExpiredToken';
import { type RootState, useAppDispatch } from 'core/store';
import { setHasActiveConversation } from 'core/store/uiSlice';
import { EventAction, EventError } from 'helpers/events';
import { chat } from 'platform/chat';
import { Events } from 'platform/chat/port';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { type OauthToken, setLivePersonAuthToken } from './authentication';
import { emitFailure } from './emitFailure';
import { openChatLink } from './openChatLink';

const location = 'component.eventHandler';

/** Handles the chat service's events while a customer is signed in. Renders nothing. */
export function EventHandler({ oauthToken }: { oauthToken: OauthToken }) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const queryClient = useQueryClient();
  const { emitEvent } = useDataLayer();
  const report = (action: string) => emitFailure(emitEvent, action, location);

  const [isRenewalDue, setIsRenewalDue] = useState(false);

  const startRenewal = useEffectEvent(() => {
    emitEvent(EventAction.LP_TOKEN_EXPIRED, location);
    setIsRenewalDue(true);
  });
  const renewToken = useEffectEvent(async () => {
    if (!(await setLivePersonAuthToken(oauthToken, emitEvent))) return;
    await chat.reconnect().catch(report(EventError.LP_RECONNECT_ERROR));
  });
  const openLink = useEffectEvent((url: string) => {
    openChatLink(url, queryClient).catch(report(EventError.LP_LINK_CLICK_ERROR));
  });
  const reportError = useEffectEvent(report(EventError.LP_SDK_ERROR));

  useEffect(() => {
    const unsubscribers = [
      chat.subscribe(Events.ON_CONVERSATION_STARTED, () =>
        dispatch(setHasActiveConversation(true)),
      ),
      chat.subscribe(Events.ON_CONVERSATION_ENDED, () => dispatch(setHasActiveConversation(false))),
      chat.subscribe(Events.ON_TOKEN_EXPIRED, () => startRenewal()),
      chat.subscribe(Events.ON_LINK_CLICKED, ({ url }) => openLink(url)),
      chat.subscribe(Events.ON_ERROR, (error) => reportError(error)),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, [dispatch]);

  // After a long time in the background, the customer's own token has expired too. The chat then
  // waits until the app has a new one, because the old one would be refused.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token must check this again
  useEffect(() => {
    if (!isRenewalDue || hasExpiredToken(getState())) return;
    setIsRenewalDue(false);
    renewToken();
  }, [isRenewalDue, oauthToken.token, getState]);

  return null;
}
