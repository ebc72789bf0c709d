import type { QueryClient } from '@tanstack/react-query';

/**
 * Refetches all recommendations after a purchase, so that none of them offers what the customer has
 * just bought.
 */
export const refreshRecommendations = (queryClient: QueryClient) =>
  void queryClient.invalidateQueries({ queryKey: ['CatalogueProduct'] });
