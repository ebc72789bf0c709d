/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type PortForwardingRulesQueryVariables = Exact<{
  hasPortForwardingRules?: boolean | null | undefined;
}>;


export type PortForwardingRulesQuery = { broadband: { wirelessInternetHub: { devices: Array<{ reference: string, name: string | null, type: Types.BroadbandDeviceType | null, portForwardingRules: Array<{ reference: string, protocol: Types.BroadbandPortForwardingProtocol, endPort: number, isPortRange: boolean, startPort: number }> | null }> | null, wirelessExtenders: Array<{ devices: Array<{ reference: string, name: string | null, type: Types.BroadbandDeviceType | null, portForwardingRules: Array<{ reference: string, protocol: Types.BroadbandPortForwardingProtocol, endPort: number, isPortRange: boolean, startPort: number }> | null }> | null }> | null } | null } | null };

export type PortForwardingDeviceFragment = { reference: string, name: string | null, type: Types.BroadbandDeviceType | null, portForwardingRules: Array<{ reference: string, protocol: Types.BroadbandPortForwardingProtocol, endPort: number, isPortRange: boolean, startPort: number }> | null };


export const PortForwardingDeviceFragmentDoc = `
    fragment PortForwardingDevice on BroadbandDevice {
  reference
  name
  type
  portForwardingRules {
    reference
    protocol
    endPort
    isPortRange
    startPort
  }
}
    `;
export const PortForwardingRulesDocument = `
    query PortForwardingRules($hasPortForwardingRules: Boolean) {
  broadband {
    wirelessInternetHub {
      devices(hasPortForwardingRules: $hasPortForwardingRules) {
        ...PortForwardingDevice
      }
      wirelessExtenders {
        devices {
          ...PortForwardingDevice
        }
      }
    }
  }
}
    ${PortForwardingDeviceFragmentDoc}`;

export const usePortForwardingRulesQuery = <
      TData = PortForwardingRulesQuery,
      TError = unknown
    >(
      variables?: PortForwardingRulesQueryVariables,
      options?: Omit<UseQueryOptions<PortForwardingRulesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<PortForwardingRulesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<PortForwardingRulesQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['PortForwardingRules'] : ['PortForwardingRules', variables],
    queryFn: useCorvRequest<PortForwardingRulesQuery, PortForwardingRulesQueryVariables>(PortForwardingRulesDocument).bind(null, variables),
    ...options
  }
    )};

usePortForwardingRulesQuery.document = PortForwardingRulesDocument;

usePortForwardingRulesQuery.getKey = (variables?: PortForwardingRulesQueryVariables) => variables === undefined ? ['PortForwardingRules'] : ['PortForwardingRules', variables];
