/** The parts of a sales session. The gateway keeps a separate state for each context. */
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
