import type { QueryClient } from '@tanstack/react-query';
import { useCheckHubInPortfolioQuery } from 'core/operations/homeWifi/checkHubInPortfolio.generated';
import { useCorvActivatedQuery } from 'core/operations/homeWifi/corvActivated.generated';

/** The queries that decide whether the app requests the hub at all. */
export const platformKeys = [useCheckHubInPortfolioQuery.getKey(), useCorvActivatedQuery.getKey()];

export const refetchPlatform = (queryClient: QueryClient) =>
  Promise.all(platformKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
