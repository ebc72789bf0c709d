export const Events = {
  ON_AUTH_FAILED: 'com.livePerson.onAuthFailed',
  ON_CONNECTION_CHANGED: 'com.livePerson.onConnectionChanged',
  ON_CONVERSATION_STARTED: 'com.livePerson.onConversationStarted',
  ON_CONVERSATION_ENDED: 'com.livePerson.onConversationEnded',
  ON_ERROR: 'com.livePerson.onError',
  ON_LINK_CLICKED: 'com.livePerson.onLinkClicked',
  ON_SEND_ENGAGEMENT_SUCCESS: 'com.livePerson.onSendEngagementSuccess',
  ON_TOKEN_EXPIRED: 'com.livePerson.onTokenExpired',
} as const;

/** The payload of each event. */
export type ChatEvents = Record<(typeof Events)[keyof typeof Events], unknown> & {
  [Events.ON_LINK_CLICKED]: { url: string };
};

/** Colours, pictures and switches, by the names that the service uses. */
export type Branding = Partial<Record<string, string | number | boolean>>;

export type Engagement = {
  consumerID: string;
  engagementAttributes: { type: 'personal'; personal: { firstname: string } }[];
  /** Determine which team answers the customer. */
  entryPoints: string[];
};

export type ChatMessage = {
  id: string;
  from: 'customer' | 'agent' | 'service';
  text: string;
  link?: { text: string; url: string };
  /** ISO 8601. */
  sentAt: string;
  /** Only for the customer's own messages, until the service has received them. */
  delivery?: 'sending' | 'failed';
};

export type Conversation = {
  id: string;
  /** "waiting" until someone has written a message. */
  status: 'waiting' | 'active' | 'ended';
  agent: { name: string; pictureUrl: string };
  isAgentTyping: boolean;
  unreadCount: number;
  messages: readonly ChatMessage[];
};

/**
 * The chat window for the app to render. Kits with their own window never return a conversation.
 */
export type ChatWindow = {
  /** Undefined while the window is closed. */
  getShown(): Conversation | undefined;
  getBranding(): Branding | undefined;
  /** Calls the listener when the window changes. Returns a function that unsubscribes it. */
  subscribe(listener: () => void): () => void;
  /**
   * The message that the customer is writing. It is kept when the window closes, until the
   * conversation ends.
   */
  getDraft(): string;
  keepDraft(text: string): void;
  send(text: string): void;
  /** Retries the messages that could not be sent. */
  resend(): void;
  pressLink(url: string): void;
  /** Rejects if the service did not receive the request. */
  endConversation(): Promise<void>;
  /** Closes the window. The conversation continues. */
  close(): void;
};

/** The chat service that connects customers with the operator's staff. Any call may fail. */
export type Chat = {
  initialize(account: { accountID?: string; appInstallID?: string }): Promise<void>;
  configureiOS(branding: Branding): Promise<void>;
  setAuth(chatToken: string): Promise<void>;
  reconnect(): Promise<void>;
  /** Closes the window and logs the customer out, even if the service has not started. */
  logout(): Promise<void>;
  hasActiveConversation(): Promise<boolean>;
  getUnreadMessagesCount(): Promise<number>;
  /** Resolves when the conversation is visible. */
  openConversationWithEngagement(engagement: Engagement): Promise<void>;
  /** Returns a function that unsubscribes the listener. */
  subscribe<Name extends keyof ChatEvents>(
    name: Name,
    listener: (event: ChatEvents[Name]) => void,
  ): () => void;
  window: ChatWindow;
};
