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

/** What each event carries. */
export type ChatEvents = Record<(typeof Events)[keyof typeof Events], unknown> & {
  [Events.ON_LINK_CLICKED]: { url: string };
};

/** Colours, pictures and switches, by the service's own names. */
export type Branding = Partial<Record<string, string | number | boolean>>;

export type Engagement = {
  consumerID: string;
  engagementAttributes: { type: 'personal'; personal: { firstname: string } }[];
  /** Choose the team that answers. */
  entryPoints: string[];
};

export type ChatMessage = {
  id: string;
  from: 'customer' | 'agent' | 'service';
  text: string;
  link?: { text: string; url: string };
  /** In ISO 8601. */
  sentAt: string;
  /** Of the customer's own, until the service has it. */
  delivery?: 'sending' | 'failed';
};

export type Conversation = {
  id: string;
  /** It is "waiting" until somebody has written. */
  status: 'waiting' | 'active' | 'ended';
  agent: { name: string; pictureUrl: string };
  isAgentTyping: boolean;
  unreadCount: number;
  messages: readonly ChatMessage[];
};

/** What the service has the app draw. A kit with a window of its own never shows any. */
export type ChatWindow = {
  /** Nothing while it is closed. */
  getShown(): Conversation | undefined;
  getBranding(): Branding | undefined;
  /** Tells when what is shown changes. Returns how to stop. */
  subscribe(listener: () => void): () => void;
  /** What the customer has begun to write. It outlasts the window, but not the conversation. */
  getDraft(): string;
  keepDraft(text: string): void;
  send(text: string): void;
  /** Sends again what has failed. */
  resend(): void;
  pressLink(url: string): void;
  /** Fails when the service has not heard of it. */
  endConversation(): Promise<void>;
  /** The conversation goes on. */
  close(): void;
};

/** The service through which customers write with the operator's staff. Each call may fail. */
export type Chat = {
  initialize(account: { accountID?: string; appInstallID?: string }): Promise<void>;
  configureiOS(branding: Branding): Promise<void>;
  setAuth(chatToken: string): Promise<void>;
  reconnect(): Promise<void>;
  /** Closes the window and forgets the customer, whether or not the service has started. */
  logout(): Promise<void>;
  hasActiveConversation(): Promise<boolean>;
  getUnreadMessagesCount(): Promise<number>;
  /** Ends when the conversation is shown. */
  openConversationWithEngagement(engagement: Engagement): Promise<void>;
  /** Returns how to stop. */
  subscribe<Name extends keyof ChatEvents>(
    name: Name,
    listener: (event: ChatEvents[Name]) => void,
  ): () => void;
  window: ChatWindow;
};
