/** Whom the customer may allow to receive their data. */
export const UserConsentTypes = {
  AdobeAnalytics: 'adobe-analytics',
  AdobeTarget: 'adobe-target',
  Amazon: 'amazon',
  Branch: 'branch',
  Contentsquare: 'contentsquare',
  Dynatrace: 'dynatrace',
  Facebook: 'facebook',
  GoogleAdvertisement: 'google-advertisement',
  LiveRamp: 'live-ramp',
  LinkedIn: 'linkedin',
  Medallia: 'medallia',
  Optimizely: 'optimizely',
  QuantCast: 'quant-cast',
  Soucepoint: 'sourcepoint',
  TradeDesk: 'trade-desk',
  TvSquared: 'tv-squared',
  Umlaut: 'umlaut',
  XandR: 'x-and-r',
  Zeotap: 'zeotap',
} as const;
export type UserConsentType = (typeof UserConsentTypes)[keyof typeof UserConsentTypes];

/** True or false once the customer has decided. */
export type UserConsents = Partial<Record<UserConsentType, boolean | null>>;

export const defaultConsents: UserConsents = {
  ...Object.fromEntries(Object.values(UserConsentTypes).map((id) => [id, false])),
  [UserConsentTypes.AdobeAnalytics]: null,
};

/** What the consent service calls each of them. */
export const consentVendorIds = {
  adobeAnalyticsID: '5ed7a9a9e0e22001da9d52ad',
  adobeTargetID_Shared: '63657be8bcb5be04a1697586',
  amazonID: '5e7e1298b8e05c5a7d171cee',
  branchID: '5e7f6927b8e05c1c467daa5d',
  contentsquareID: '5f61ce174564185ca495a3e1',
  dynatraceID: '5f90271924d9f52a69aa76ad',
  faceBookID: '5e716fc09a0b5040d575080f',
  googleAdvertisementID: '5f1aada6b8e05c306c0597d7',
  linkedInID: '5f2d22a6b8e05c02aa283b3c',
  liveRampID: '5eb559cfb8e05c2bbe33f3f3',
  medalliaID: '6064330e9334a02710719cb6',
  optimizelyID: '61e188da293cdf6fd48568bb',
  quantcastID: '5e7ced57b8e05c4854221bd0',
  tradeDeskID: '5e865b36b8e05c48537f60a7',
  tvSquaredID: '5f1b2fbeb8e05c3057240fca',
  umlautID: '65e0641d66625504ddaf77c5',
  xandrID: '5e7ced57b8e05c4854221bba',
  zeotapID: '5eec8925b8e05c699f3a0af5',
} as const;
