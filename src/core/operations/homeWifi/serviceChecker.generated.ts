/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type ServiceCheckerQueryVariables = Exact<{ [key: string]: never; }>;


export type ServiceCheckerQuery = { me: { serviceCheck: { timestamp: string | null, ragStatus: Types.RagStatusType | null } | null } | null };



export const ServiceCheckerDocument = `
    query ServiceChecker {
  me {
    serviceCheck {
      timestamp
      ragStatus
    }
  }
}
    `;

export const useServiceCheckerQuery = <
      TData = ServiceCheckerQuery,
      TError = unknown
    >(
      variables?: ServiceCheckerQueryVariables,
      options?: Omit<UseQueryOptions<ServiceCheckerQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ServiceCheckerQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<ServiceCheckerQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['ServiceChecker'] : ['ServiceChecker', variables],
    queryFn: useCorvRequest<ServiceCheckerQuery, ServiceCheckerQueryVariables>(ServiceCheckerDocument).bind(null, variables),
    ...options
  }
    )};

useServiceCheckerQuery.document = ServiceCheckerDocument;

useServiceCheckerQuery.getKey = (variables?: ServiceCheckerQueryVariables) => variables === undefined ? ['ServiceChecker'] : ['ServiceChecker', variables];
