/** The values sent with a state or an action. */
export type ContextData = Record<string, unknown>;

/** Yes, no, or pending until the customer has decided. */
export type CollectConsent = 'y' | 'n' | 'p';

/** The analytics service. Its void methods return nothing and never throw. */
export type Analytics = {
  trackState(name: string, context: ContextData): void;
  trackAction(name: string, context: ContextData): void;
  sendExperienceEvent(xdmData: { eventType: string }): void;
  /** Experience events are collected only after a "y". */
  setCollectConsent(consent: CollectConsent): void;
  /** After an opt-out, the service drops everything. */
  setPrivacyStatus(status: 'opt-in' | 'opt-out'): void;
  /** Lets the operator's analysts watch live what this device sends. */
  startAssuranceSession(url: string): void;
  /** Returns the visitor's id, which is the same in the app and on the operator's web pages. */
  getExperienceCloudId(): Promise<string>;
  /** Returns "adobe_mc=" with the encoded visitor, so that a web page can continue the visit. */
  getUrlVariables(): Promise<string>;
};
