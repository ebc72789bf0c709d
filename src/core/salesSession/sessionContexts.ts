/** What the customer is being sold; the gateway keeps one basket of answers for each. */
export const sessionContext = {
  default: 'default',
  vendra: 'my-orvo-tv',
  catalogue: 'catalogue-details',
} as const;
export type SessionContext = (typeof sessionContext)[keyof typeof sessionContext];

export const journeyIntent = {
  recontractTriplePlay: 'recontract-triple-play',
  vendra: 'my-orvo-zelt',
} as const;
export type JourneyIntent = (typeof journeyIntent)[keyof typeof journeyIntent];
