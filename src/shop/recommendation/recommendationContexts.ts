/** The catalogue's names for the screens that show a recommendation. */
export const RECOMMENDATION_CONTEXT = {
  TV_DEALS: 'my-orvo-tv-deals',
  PRODUCT_SETTINGS: 'product-settings',
  EXISTING_BB_DEALS: 'my-orvo-bb-deals',
  PROSPECT_BB_DEALS: 'prospect-bb-deals',
  HOME_DEALS: 'my-orvo-deals',
} as const;

export type RecommendationContext =
  (typeof RECOMMENDATION_CONTEXT)[keyof typeof RECOMMENDATION_CONTEXT];
