/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type RegisteredPodsQueryVariables = Exact<{ [key: string]: never; }>;


export type RegisteredPodsQuery = { broadband: { wirelessInternetHub: { wirelessExtenders: Array<{ name: string | null, reference: string, connection: { status: Types.BroadbandConnectionStatus | null } | null, hardwareDetails: { serialNumber: string | null } | null }> | null } | null } | null };



export const RegisteredPodsDocument = `
    query RegisteredPods {
  broadband {
    wirelessInternetHub {
      wirelessExtenders {
        name
        reference
        connection {
          status
        }
        hardwareDetails {
          serialNumber
        }
      }
    }
  }
}
    `;

export const useRegisteredPodsQuery = <
      TData = RegisteredPodsQuery,
      TError = unknown
    >(
      variables?: RegisteredPodsQueryVariables,
      options?: Omit<UseQueryOptions<RegisteredPodsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<RegisteredPodsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<RegisteredPodsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['RegisteredPods'] : ['RegisteredPods', variables],
    queryFn: useCorvRequest<RegisteredPodsQuery, RegisteredPodsQueryVariables>(RegisteredPodsDocument).bind(null, variables),
    ...options
  }
    )};

useRegisteredPodsQuery.document = RegisteredPodsDocument;

useRegisteredPodsQuery.getKey = (variables?: RegisteredPodsQueryVariables) => variables === undefined ? ['RegisteredPods'] : ['RegisteredPods', variables];
