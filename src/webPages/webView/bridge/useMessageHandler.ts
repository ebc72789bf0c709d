import { describeFailure } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import type { MessageEvent } from 'platform/webFrame/port';
import { useRef } from 'react';
import { useReport } from '../tracking/useReport';
import {
  LOAD_STATE_EVENT,
  NAVIGATION_STATE_CHANGED_EVENT,
  PAGE_LOADED_EVENT,
  parseMessage,
} from './messages';
import type { PubSubHandle } from './OrvoWebViewPubSub';
import { useLoadStateLog } from './useLoadStateLog';

type Listeners = {
  onPageLoaded(): void;
  onPageMoved(event: MessageEvent): void;
  /** Receives every message from the operator's pages, even invalid ones. */
  onMessage?(event: MessageEvent): void;
};

/** Passes each message from a page to everything that handles it. */
export function useMessageHandler({ onPageLoaded, onPageMoved, onMessage }: Listeners) {
  const report = useReport();
  const logLoadState = useLoadStateLog();
  const pubSub = useRef<PubSubHandle>(null);

  function webViewOnMessage(event: MessageEvent) {
    try {
      const message = parseMessage(event.data);
      if (message.tag === PAGE_LOADED_EVENT) onPageLoaded();
      if (message.tag === LOAD_STATE_EVENT) logLoadState(message);
      report(EventAction.WEBVIEW_PUBSUB, { pubSubEvent: message.tag });
      pubSub.current?.handleMessage(message);
      if (message.tag === NAVIGATION_STATE_CHANGED_EVENT) onPageMoved(event);
    } catch (failure) {
      const error = describeFailure(failure);
      report(EventError.WEBVIEW_PUBSUB_ERROR, { message: error.message, error });
    }
    onMessage?.(event);
  }

  return { pubSub, webViewOnMessage };
}
