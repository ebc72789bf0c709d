/** The named values that go with a state or an action. */
export type ContextData = Record<string, unknown>;

/** Yes, no, or pending while the customer has not decided. */
export type CollectConsent = 'y' | 'n' | 'p';

/** The service that counts visits. What it is told gets no answer, and never throws. */
export type Analytics = {
  trackState(name: string, context: ContextData): void;
  trackAction(name: string, context: ContextData): void;
  sendExperienceEvent(xdmData: { eventType: string }): void;
  /** Experience events are collected only after a yes. */
  setCollectConsent(consent: CollectConsent): void;
  /** After opting out the service drops everything, whoever sends it. */
  setPrivacyStatus(status: 'opt-in' | 'opt-out'): void;
  /** Lets the operator's analysts watch what this device sends. */
  startAssuranceSession(url: string): void;
  /** The visitor's id, the same in the app and on the operator's pages. */
  getExperienceCloudId(): Promise<string>;
  /** "adobe_mc=" and the encoded visitor, to hand the visit on to a web page. */
  getUrlVariables(): Promise<string>;
};
