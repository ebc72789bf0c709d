/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type CorvAdvancedSecurityQueryVariables = Exact<{ [key: string]: never; }>;


export type CorvAdvancedSecurityQuery = { broadband: { advancedSecurity: { status: Types.BroadbandAdvancedSecurityStatus | null } | null, wirelessInternetHub: { devices: Array<{ threats: Array<{ isThreatResolved: boolean | null }> | null }> | null, wirelessExtenders: Array<{ devices: Array<{ threats: Array<{ isThreatResolved: boolean | null }> | null }> | null }> | null } | null } | null };



export const CorvAdvancedSecurityDocument = `
    query corvAdvancedSecurity {
  broadband {
    advancedSecurity {
      status
    }
    wirelessInternetHub {
      devices {
        threats {
          isThreatResolved
        }
      }
      wirelessExtenders {
        devices {
          threats {
            isThreatResolved
          }
        }
      }
    }
  }
}
    `;

export const useCorvAdvancedSecurityQuery = <
      TData = CorvAdvancedSecurityQuery,
      TError = unknown
    >(
      variables?: CorvAdvancedSecurityQueryVariables,
      options?: Omit<UseQueryOptions<CorvAdvancedSecurityQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CorvAdvancedSecurityQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CorvAdvancedSecurityQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['corvAdvancedSecurity'] : ['corvAdvancedSecurity', variables],
    queryFn: useCorvRequest<CorvAdvancedSecurityQuery, CorvAdvancedSecurityQueryVariables>(CorvAdvancedSecurityDocument).bind(null, variables),
    ...options
  }
    )};

useCorvAdvancedSecurityQuery.document = CorvAdvancedSecurityDocument;

useCorvAdvancedSecurityQuery.getKey = (variables?: CorvAdvancedSecurityQueryVariables) => variables === undefined ? ['corvAdvancedSecurity'] : ['corvAdvancedSecurity', variables];
