export type PushConfiguration = {
  default: { appKey?: string; appSecret?: string };
  site: 'us' | 'eu';
  /** The addresses that a message may open. */
  urlAllowList: string[];
  android: { notificationConfig: { icon: string; accentColor: string } };
};

/** A message of the message centre. */
export type InboxMessage = {
  id: string;
  extras: Partial<Record<string, string>>;
  sentDate: Date;
};

export type PushEvents = {
  deepLink: { deepLink: string };
  pushReceived: object;
  /** The customer has opened a push message. */
  notificationResponse: object;
  displayMessageCenter: { messageId?: string };
};

/** The service that sends messages to this device. Changes take effect in the order of asking. */
export type Push = {
  /** False in a browser, unless it plays a phone. Every call then succeeds and does nothing. */
  isAvailable(): boolean;
  takeOff(configuration: PushConfiguration): Promise<void>;
  getChannelId(): Promise<string | undefined>;

  isUserNotificationsEnabled(): Promise<boolean>;
  /** Lets the system ask the customer, and ends with their answer. */
  enableUserNotifications(): Promise<boolean>;
  /** Asks nobody: for systems that allow notifications from the start. */
  setUserNotificationsEnabled(isEnabled: boolean): Promise<void>;
  getNotificationStatus(): Promise<{ areNotificationsAllowed: boolean }>;

  /** Only on iOS. */
  ios: {
    setAutobadgeEnabled(isEnabled: boolean): Promise<void>;
    setBadgeNumber(number: number): Promise<void>;
    setForegroundPresentationOptions(options: ('list' | 'badge' | 'sound')[]): Promise<void>;
  };

  /** Ties the device to a customer, until `resetContact`. */
  identify(namedUser: string): Promise<void>;
  resetContact(): Promise<void>;
  addTags(group: string, tags: readonly string[]): Promise<void>;
  setTags(group: string, tags: readonly string[]): Promise<void>;

  setAutoLaunchDefaultMessageCenter(isEnabled: boolean): Promise<void>;
  getMessages(): Promise<InboxMessage[]>;

  /** Returns how to stop this listener, and no other. */
  subscribe<Name extends keyof PushEvents>(
    name: Name,
    listener: (event: PushEvents[Name]) => void,
  ): () => void;
};
