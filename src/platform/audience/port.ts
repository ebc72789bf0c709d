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

/**
 * The service that assigns customers to audiences. Its calls never reject: they resolve with a
 * result code.
 */
export type Audience = {
  /** Once started, the service calls `hasConsent` before each request. */
  start(options: AudienceOptions, hasConsent: () => boolean): Promise<AudienceResult>;
  setConsent(consents: Texts): Promise<AudienceResult>;
  setUserIdentities(identities: Texts): Promise<AudienceResult>;
  setPageProperties(properties: Texts): Promise<AudienceResult>;
  setEventProperties(name: string, properties: Texts): Promise<AudienceResult>;
};
