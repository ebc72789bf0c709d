/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type CorvActivatedQueryVariables = Exact<{ [key: string]: never; }>;


export type CorvActivatedQuery = { broadband: { isHubActivated: boolean | null, entitlements: Array<Types.BroadbandEntitlement> | null, wirelessInternetHub: { hardwareDetails: { isFirmwareSupported: boolean | null } | null } | null } | null };



export const CorvActivatedDocument = `
    query corvActivated {
  broadband {
    isHubActivated
    entitlements
    wirelessInternetHub {
      hardwareDetails {
        isFirmwareSupported
      }
    }
  }
}
    `;

export const useCorvActivatedQuery = <
      TData = CorvActivatedQuery,
      TError = unknown
    >(
      variables?: CorvActivatedQueryVariables,
      options?: Omit<UseQueryOptions<CorvActivatedQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CorvActivatedQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CorvActivatedQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['corvActivated'] : ['corvActivated', variables],
    queryFn: useCorvRequest<CorvActivatedQuery, CorvActivatedQueryVariables>(CorvActivatedDocument).bind(null, variables),
    ...options
  }
    )};

useCorvActivatedQuery.document = CorvActivatedDocument;

useCorvActivatedQuery.getKey = (variables?: CorvActivatedQueryVariables) => variables === undefined ? ['corvActivated'] : ['corvActivated', variables];
