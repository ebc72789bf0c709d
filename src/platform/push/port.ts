export type PushConfiguration = {
  default: { appKey?: string; appSecret?: string };
  site: 'us' | 'eu';
  /** The addresses that a message is allowed to open. */
  urlAllowList: string[];
  android: { notificationConfig: { icon: string; accentColor: string } };
};

/** A message in the message centre. */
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

/**
 * The service that sends messages to this device. Changes are applied in the order of the calls.
 */
export type Push = {
  /** False in a browser, unless it simulates a phone. All calls then succeed and do nothing. */
  isAvailable(): boolean;
  takeOff(configuration: PushConfiguration): Promise<void>;
  getChannelId(): Promise<string | undefined>;

  isUserNotificationsEnabled(): Promise<boolean>;
  /** Shows the operating system's permission dialog. Resolves with the customer's answer. */
  enableUserNotifications(): Promise<boolean>;
  /** Shows no dialog. For operating systems that allow notifications by default. */
  setUserNotificationsEnabled(isEnabled: boolean): Promise<void>;
  getNotificationStatus(): Promise<{ areNotificationsAllowed: boolean }>;

  /** Only on iOS. */
  ios: {
    setAutobadgeEnabled(isEnabled: boolean): Promise<void>;
    setBadgeNumber(number: number): Promise<void>;
    setForegroundPresentationOptions(options: ('list' | 'badge' | 'sound')[]): Promise<void>;
  };

  /** Links the device to a customer until `resetContact` is called. */
  identify(namedUser: string): Promise<void>;
  resetContact(): Promise<void>;
  addTags(group: string, tags: readonly string[]): Promise<void>;
  setTags(group: string, tags: readonly string[]): Promise<void>;

  setAutoLaunchDefaultMessageCenter(isEnabled: boolean): Promise<void>;
  getMessages(): Promise<InboxMessage[]>;

  /** Returns a function that unsubscribes only this listener. */
  subscribe<Name extends keyof PushEvents>(
    name: Name,
    listener: (event: PushEvents[Name]) => void,
  ): () => void;
};
