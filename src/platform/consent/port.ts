import type { Device } from 'platform/device/port';

/** The service's kits differ in what they call a grant. */
export const grantFlags = {
  ios: 'vendorGrant',
  android: 'granted',
  web: 'granted',
} as const satisfies Record<Device['os'], string>;

type Grant = { granted?: boolean; vendorGrant?: boolean };

/** Empty while the service knows no choice. */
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
  /** The message or the privacy manager is on the screen. */
  onUIReady(): void;
  /** Nothing more is asked: the user data holds the choice. */
  onFinished(): void;
  onError(report: { description?: string }): void;
};

export type ConsentManager = {
  /** The service decides whether the customer must be asked. */
  loadMessage(authId: string): void;
  openPrivacyManager(privacyManagerId: string): void;
  getUserData(): Promise<ConsentUserData | undefined>;
  /** Closes what is shown; the handlers hear no more. */
  dispose(): void;
};

/** What the service has the app draw. A kit with screens of its own never asks for any. */
export type ConsentQuestions = {
  isMessageShown: boolean;
  /** While the privacy manager is open: the vendors that were allowed before. */
  privacyManager?: { vendorIds: readonly string[] };
};

export type ConsentScreens = {
  getQuestions(): ConsentQuestions;
  /** Tells when they change. Returns how to stop. */
  subscribe(listener: () => void): () => void;
  /** "saveAndExit" comes with the vendors that the customer allows. */
  answer(action: ConsentAction, vendorIds?: readonly string[]): void;
};

/** The service that asks for the customer's consent and keeps their choice. */
export type Consent = {
  createManager(property: ConsentProperty, handlers: ConsentHandlers): ConsentManager;
  screens: ConsentScreens;
};
