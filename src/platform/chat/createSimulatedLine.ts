import axios, { isAxiosError } from 'axios';
import { createUuid } from 'helpers/createUuid';
import { takeTurns } from 'helpers/takeTurns';
import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { listenTo } from 'platform/simulation/eventStream';
import { storage } from 'platform/storage';
import { type ChatMessage, type Conversation, type Engagement, Events } from './port';

/** Stores only the id of the active conversation. The token stays in memory. */
export const CONVERSATION_KEY = 'chat-conversation';

const TIMEOUT = 10_000;

type Listeners = {
  tell(
    name: Exclude<(typeof Events)[keyof typeof Events], typeof Events.ON_LINK_CLICKED>,
    event: unknown,
  ): void;
  redraw(): void;
};

/** One customer's connection to the service. After it is closed, late responses are ignored. */
export function createSimulatedLine({ tell, redraw }: Listeners) {
  const hungUp = new AbortController();
  const inTurn = takeTurns();
  let token = '';
  /**
   * Report an expired token only once until a call succeeds. A service that refuses every token
   * would otherwise cause a loop.
   */
  let isExpiryTold = false;
  let conversation: Conversation | undefined;
  let unsent: ChatMessage[] = [];
  let draft = '';
  let isOpen = false;
  let shown: Conversation | undefined;
  let stopListening = noop;

  async function ask<Answer>(what: string, details: object) {
    const { data } = await axios.post<Answer>(
      `${buildSettings.CHAT_SERVICE_URL}/${what}`,
      details,
      {
        headers: { Authorization: `Bearer ${token}` },
        signal: hungUp.signal,
        timeout: TIMEOUT,
      },
    );
    if (hungUp.signal.aborted) throw new Error('The customer has signed out');
    return data;
  }

  function show() {
    shown =
      isOpen && conversation
        ? { ...conversation, messages: [...conversation.messages, ...unsent] }
        : undefined;
    redraw();
  }

  /**
   * The stream only signals that something has changed. The app then requests the conversation with
   * its token.
   */
  function listen() {
    stopListening();
    const isWanted = conversation && (isOpen || conversation.status === 'active');
    stopListening = isWanted
      ? listenTo(
          `chat:${conversation?.id}`,
          () => refresh().catch(report),
          () => catchUp().catch(report),
        )
      : noop;
  }

  function take(next: Conversation) {
    const before = conversation;
    conversation = next;
    // Messages that were not delivered before a conversation ended must not appear in the next one.
    if (next.status === 'ended' || next.id !== before?.id) {
      unsent = [];
      draft = '';
    }
    unsent = unsent.filter(({ id }) => !next.messages.some((message) => message.id === id));
    show();
    if (next.id === before?.id && next.status === before.status) return;
    listen();
    if (next.status === 'active') tell(Events.ON_CONVERSATION_STARTED, undefined);
    if (next.status === 'ended') tell(Events.ON_CONVERSATION_ENDED, undefined);
  }

  /** Every response contains the whole conversation. */
  const call = (what: string, details?: object) =>
    inTurn(async () => {
      try {
        take(await ask<Conversation>(what, { isReading: isOpen, ...details }));
        isExpiryTold = false;
      } catch (failure) {
        if (isRefusal(failure) && !isExpiryTold && !hungUp.signal.aborted) {
          isExpiryTold = true;
          tell(Events.ON_TOKEN_EXPIRED, undefined);
        }
        throw failure;
      }
    });

  const refresh = () => call('read');

  async function catchUp() {
    await refresh();
    deliverFailed();
  }

  function report(failure: unknown) {
    if (!isRefusal(failure) && !hungUp.signal.aborted) tell(Events.ON_ERROR, failure);
  }

  function deliver({ id, text }: ChatMessage) {
    const mark = (delivery: ChatMessage['delivery']) => {
      unsent = unsent.map((message) => (message.id === id ? { ...message, delivery } : message));
      show();
    };
    mark('sending');
    call('send', { id, text }).catch((failure) => {
      mark('failed');
      report(failure);
    });
  }

  function deliverFailed() {
    for (const message of unsent) if (message.delivery === 'failed') deliver(message);
  }

  return {
    getShown: () => shown,
    setToken(chatToken: string) {
      token = chatToken;
    },

    async isActive() {
      const id = await storage.getItem(CONVERSATION_KEY);
      return id ? (await ask<{ isActive: boolean }>('status', { id })).isActive : false;
    },
    async countUnread() {
      await refresh();
      return conversation?.unreadCount ?? 0;
    },
    reconnect: catchUp,

    async open(engagement: Engagement) {
      await call('open', { ...engagement, isReading: true });
      if (!conversation || hungUp.signal.aborted) return;
      isOpen = true;
      show();
      listen();
      await storage.setItem(CONVERSATION_KEY, conversation.id).catch(report);
    },
    getDraft: () => draft,
    keepDraft(text: string) {
      draft = text;
    },
    send(text: string) {
      const sentAt = new Date().toISOString();
      const message: ChatMessage = { id: createUuid(), from: 'customer', text, sentAt };
      unsent = [...unsent, message];
      isExpiryTold = false;
      deliver(message);
    },
    resend() {
      isExpiryTold = false;
      deliverFailed();
    },
    end: () => call('end'),
    close() {
      isOpen = false;
      show();
      listen();
    },
    hangUp() {
      hungUp.abort();
      stopListening();
      isOpen = false;
      show();
    },
  };
}

const isRefusal = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 401;
