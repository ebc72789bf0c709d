import type { Device } from 'platform/device/port';

/** The field that contains a grant has a different name on each platform. */
export const grantFlags = {
  ios: 'vendorGrant',
  android: 'granted',
  web: 'granted',
} as const satisfies Record<Device['os'], string>;

type Grant = { granted?: boolean; vendorGrant?: boolean };

/** Empty if the service has no stored choice. */
export type ConsentUserData = { gdpr?: { vendorGrants?: Partial<Record<string, Grant>> } };

export type ConsentAction =
  'acceptAll' | 'rejectAll' | 'saveAndExit' | 'showOptions' | 'dismiss' | 'pmCancel' | 'unknown';

export type ConsentProperty = {
  accountId: number;
  propertyId: number;
  propertyName: string;
  campaigns: { gdpr: object };
};

export type ConsentHandlers = {
  onAction(report: { actionType: ConsentAction }): void;
  /** Called when the message or the privacy manager is visible. */
  onUIReady(): void;
  /** Called when all questions are answered. The user data then contains the choice. */
  onFinished(): void;
  /** `isChoiceLost` is true if the service has closed its screen without saving the choice. */
  onError(report: { description?: string; isChoiceLost?: boolean }): void;
};

export type ConsentManager = {
  /** Asks the customer for consent if the service decides that this is necessary. */
  loadMessage(authId: string): void;
  openPrivacyManager(privacyManagerId: string): void;
  getUserData(): Promise<ConsentUserData | undefined>;
  /** Closes whatever is open. No handler is called after this. */
  dispose(): void;
};

/** The consent screens for the app to render. Kits with their own screens never set any. */
export type ConsentQuestions = {
  isMessageShown: boolean;
  /** Set while the privacy manager is open. Contains the vendors that were allowed before. */
  privacyManager?: { vendorIds: readonly string[] };
};

export type ConsentScreens = {
  getQuestions(): ConsentQuestions;
  /** Calls the listener when the questions change. Returns a function that unsubscribes it. */
  subscribe(listener: () => void): () => void;
  /** "saveAndExit" includes the vendors that the customer allows. */
  answer(action: ConsentAction, vendorIds?: readonly string[]): void;
};

/** The service that asks for the customer's consent and stores their choice. */
export type Consent = {
  createManager(property: ConsentProperty, handlers: ConsentHandlers): ConsentManager;
  screens: ConsentScreens;
};
