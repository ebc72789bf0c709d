import type { QueryClient } from '@tanstack/react-query';

/** What has been bought in one place is recommended in none. */
export const refreshRecommendations = (queryClient: QueryClient) =>
  void queryClient.invalidateQueries({ queryKey: ['CatalogueProduct'] });
