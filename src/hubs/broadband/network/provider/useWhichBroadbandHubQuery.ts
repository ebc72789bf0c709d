import type { QueryKey, UseQueryResult } from '@tanstack/react-query';
import { useCorvane } from 'core/homeWifi/useCorvane';
import {
  useBroadbandHubQuery,
  useBroadbandHubWithWifiAmpleQuery,
} from 'core/operations/homeWifi/broadbandHub.generated';
import type { HubResponse } from './selectors';

type HubQueryHook = {
  <Data>(
    variables: Record<string, never>,
    options: {
      enabled: boolean;
      select(response: HubResponse): Data;
      refetchInterval?(query: { state: { data?: HubResponse } }): number;
      staleTime?(query: { state: { data?: HubResponse; dataUpdatedAt: number } }): number;
    },
  ): UseQueryResult<Data, unknown>;
  getKey(): QueryKey;
  document: string;
};

/** Profiles, pauses and prioritisation are requested only for customers with the Wi-Fi pack. */
export const useWhichBroadbandHubQuery = (): HubQueryHook =>
  useCorvane().hasWifiPack ? useBroadbandHubWithWifiAmpleQuery : useBroadbandHubQuery;
