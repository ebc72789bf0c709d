import type { QueryClient } from '@tanstack/react-query';

/**
 * Refetches all recommendations, because none of them may offer what the customer has just bought.
 */
export const refreshRecommendations = (queryClient: QueryClient) =>
  void queryClient.invalidateQueries({ queryKey: ['CatalogueProduct'] });
