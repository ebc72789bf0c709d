/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type WirelessConfigurationsQueryVariables = Exact<{ [key: string]: never; }>;


export type WirelessConfigurationsQuery = { broadband: { wirelessInternetHub: { wirelessConfigurations: Array<{ securityLevel: Types.BroadbandWirelessSecurityLevel, isBroadcastingEnabled: boolean, band: Types.WirelessBand, isEnabled: boolean, ssid: string, password: string }> | null } | null } | null };



export const WirelessConfigurationsDocument = `
    query WirelessConfigurations {
  broadband {
    wirelessInternetHub {
      wirelessConfigurations {
        securityLevel
        isBroadcastingEnabled
        band
        isEnabled
        ssid
        password
      }
    }
  }
}
    `;

export const useWirelessConfigurationsQuery = <
      TData = WirelessConfigurationsQuery,
      TError = unknown
    >(
      variables?: WirelessConfigurationsQueryVariables,
      options?: Omit<UseQueryOptions<WirelessConfigurationsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<WirelessConfigurationsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<WirelessConfigurationsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['WirelessConfigurations'] : ['WirelessConfigurations', variables],
    queryFn: useCorvRequest<WirelessConfigurationsQuery, WirelessConfigurationsQueryVariables>(WirelessConfigurationsDocument).bind(null, variables),
    ...options
  }
    )};

useWirelessConfigurationsQuery.document = WirelessConfigurationsDocument;

useWirelessConfigurationsQuery.getKey = (variables?: WirelessConfigurationsQueryVariables) => variables === undefined ? ['WirelessConfigurations'] : ['WirelessConfigurations', variables];
