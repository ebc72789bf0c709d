const rows = [
  {
    name: 'AdobeAnalytics',
    id: 'adobe-analytics',
    flag: 'adobeAnalyticsConsent',
    vendor: { key: 'adobeAnalyticsID', id: '5ed7a9a9e0e22001da9d52ad' },
  },
  {
    name: 'AdobeTarget',
    id: 'adobe-target',
    flag: 'adobeTargetConsent',
    vendor: { key: 'adobeTargetID_Shared', id: '63657be8bcb5be04a1697586' },
    audienceField: 'adobeTargetVendorConsent',
  },
  {
    name: 'Amazon',
    id: 'amazon',
    flag: 'amazonConsent',
    vendor: { key: 'amazonID', id: '5e7e1298b8e05c5a7d171cee' },
    audienceField: 'amazonVendorConsent',
  },
  {
    name: 'Branch',
    id: 'branch',
    flag: 'branchConsent',
    vendor: { key: 'branchID', id: '5e7f6927b8e05c1c467daa5d' },
  },
  {
    name: 'Contentsquare',
    id: 'contentsquare',
    flag: 'contentsquareConsent',
    vendor: { key: 'contentsquareID', id: '5f61ce174564185ca495a3e1' },
  },
  {
    name: 'Dynatrace',
    id: 'dynatrace',
    flag: 'dynatraceConsent',
    vendor: { key: 'dynatraceID', id: '5f90271924d9f52a69aa76ad' },
  },
  {
    name: 'Facebook',
    id: 'facebook',
    flag: 'facebookConsent',
    vendor: { key: 'faceBookID', id: '5e716fc09a0b5040d575080f' },
    audienceField: 'faceBookVendorConsent',
  },
  {
    name: 'GoogleAdvertisement',
    id: 'google-advertisement',
    flag: 'googleAdvertisementConsent',
    vendor: { key: 'googleAdvertisementID', id: '5f1aada6b8e05c306c0597d7' },
    audienceField: 'googleVendorConsent',
  },
  {
    name: 'LiveRamp',
    id: 'live-ramp',
    flag: 'liveRampConsent',
    vendor: { key: 'liveRampID', id: '5eb559cfb8e05c2bbe33f3f3' },
    audienceField: 'liverampVendorConsent',
  },
  {
    name: 'LinkedIn',
    id: 'linkedin',
    flag: 'linkedInConsent',
    vendor: { key: 'linkedInID', id: '5f2d22a6b8e05c02aa283b3c' },
    audienceField: 'linkedInVendorConsent',
  },
  {
    name: 'Medallia',
    id: 'medallia',
    flag: 'medalliaConsent',
    vendor: { key: 'medalliaID', id: '6064330e9334a02710719cb6' },
  },
  {
    name: 'Optimizely',
    id: 'optimizely',
    flag: 'optimizelyConsent',
    vendor: { key: 'optimizelyID', id: '61e188da293cdf6fd48568bb' },
    audienceField: 'optimizelyVendorConsent',
  },
  {
    name: 'QuantCast',
    id: 'quant-cast',
    flag: 'quantCastConsent',
    vendor: { key: 'quantcastID', id: '5e7ced57b8e05c4854221bd0' },
    audienceField: 'quantcastVendorConsent',
  },
  {
    name: 'Soucepoint',
    id: 'sourcepoint',
    flag: 'isSourcePointEnabled',
  },
  {
    name: 'TradeDesk',
    id: 'trade-desk',
    flag: 'tradeDeskConsent',
    vendor: { key: 'tradeDeskID', id: '5e865b36b8e05c48537f60a7' },
    audienceField: 'tradeDeskVendorConsent',
  },
  {
    name: 'TvSquared',
    id: 'tv-squared',
    flag: 'tvSquaredConsent',
    vendor: { key: 'tvSquaredID', id: '5f1b2fbeb8e05c3057240fca' },
    audienceField: 'tVSquaredVendorConsent',
  },
  {
    name: 'Umlaut',
    id: 'umlaut',
    flag: 'umlautConsent',
    vendor: { key: 'umlautID', id: '65e0641d66625504ddaf77c5' },
  },
  {
    name: 'XandR',
    id: 'x-and-r',
    flag: 'xAndRConsent',
    vendor: { key: 'xandrID', id: '5e7ced57b8e05c4854221bba' },
    audienceField: 'xandrVendorConsent',
  },
  {
    name: 'Zeotap',
    id: 'zeotap',
    flag: 'zeotapConsent',
    vendor: { key: 'zeotapID', id: '5eec8925b8e05c699f3a0af5' },
  },
] as const;

type Row = (typeof rows)[number];
export type UserConsentType = Row['id'];
export type ConsentFlag = Row['flag'];

type Consent = Pick<Row, 'name' | 'id' | 'flag'> & {
  /**
   * The vendor's id at the consent service, and the key under which a remote setting can replace
   * it.
   */
  vendor?: { key: string; id: string };
  /** The field that passes this consent on to the audience service. */
  audienceField?: string;
};

/** The vendors that the customer can allow to receive data. */
export const consentTable: readonly Consent[] = rows;

export const UserConsentTypes = Object.fromEntries(rows.map(({ name, id }) => [name, id])) as {
  [Each in Row as Each['name']]: Each['id'];
};

/** True or false once the customer has decided, otherwise null or undefined. */
export type UserConsents = Partial<Record<UserConsentType, boolean | null>>;

export const defaultConsents: UserConsents = {
  ...Object.fromEntries(rows.map(({ id }) => [id, false])),
  [UserConsentTypes.AdobeAnalytics]: null,
};

/** The consent service's id of each vendor, by key. */
export const consentVendorIds: Partial<Record<string, string>> = Object.fromEntries(
  consentTable.flatMap(({ vendor }) => (vendor ? [[vendor.key, vendor.id]] : [])),
);

/** True if the pages of the website may receive the customer's tracking id. */
export const mayShareTrackingId = (consents: UserConsents) =>
  [UserConsentTypes.AdobeTarget, UserConsentTypes.AdobeAnalytics].every((id) => consents[id]);
