export type AudienceResult = { status: 'SUCCESS' | 'WARNING' | 'ERROR'; message?: string };

export type AudienceOptions = {
  android_write_key?: string;
  ios_write_key?: string;
  check_for_cmp: boolean;
  check_zeotap_vendor_consent: boolean;
  purposes_for_tracking: readonly number[];
  use_consent: boolean;
};

type Texts = Record<string, string>;

/** The service that sorts customers into audiences. Its calls never fail: they answer how it went. */
export type Audience = {
  /** From then on it asks before each call whether it has the customer's consent. */
  start(options: AudienceOptions, hasConsent: () => boolean): Promise<AudienceResult>;
  setConsent(consents: Texts): Promise<AudienceResult>;
  setUserIdentities(identities: Texts): Promise<AudienceResult>;
  setPageProperties(properties: Texts): Promise<AudienceResult>;
  setEventProperties(name: string, properties: Texts): Promise<AudienceResult>;
};
