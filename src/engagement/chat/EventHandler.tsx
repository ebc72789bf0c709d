import { useQueryClient } from '@tanstack/react-query';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppDispatch } from 'core/store';
import { setHasActiveConversation } from 'core/store/uiSlice';
import { EventAction, EventError } from 'helpers/events';
import { chat } from 'platform/chat';
import { Events } from 'platform/chat/port';
import { useEffect, useEffectEvent } from 'react';
import { type OauthToken, setLivePersonAuthToken } from './authentication';
import { emitFailure } from './emitFailure';
import { openChatLink } from './openChatLink';

const location = 'component.eventHandler';

/** Handles the chat service's events while a customer is signed in. Renders nothing. */
export function EventHandler({ oauthToken }: { oauthToken: OauthToken }) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const { emitEvent } = useDataLayer();
  const report = (action: string) => emitFailure(emitEvent, action, location);

  const renewToken = useEffectEvent(async () => {
    emitEvent(EventAction.LP_TOKEN_EXPIRED, location);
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
      chat.subscribe(Events.ON_TOKEN_EXPIRED, () => renewToken()),
      chat.subscribe(Events.ON_LINK_CLICKED, ({ url }) => openLink(url)),
      chat.subscribe(Events.ON_ERROR, (error) => reportError(error)),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, [dispatch]);

  return null;
}
