/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DmzQueryVariables = Exact<{ [key: string]: never; }>;


export type DmzQuery = { broadband: { wirelessInternetHub: { ipAddress: string | null, lanNetmask: string | null, dmz: { ipAddress: string | null, isEnabled: boolean | null } | null, dhcp: { start: string | null, end: string | null } | null } | null } | null };



export const DmzDocument = `
    query Dmz {
  broadband {
    wirelessInternetHub {
      dmz {
        ipAddress
        isEnabled
      }
      ipAddress
      lanNetmask
      dhcp {
        start
        end
      }
    }
  }
}
    `;

export const useDmzQuery = <
      TData = DmzQuery,
      TError = unknown
    >(
      variables?: DmzQueryVariables,
      options?: Omit<UseQueryOptions<DmzQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<DmzQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<DmzQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['Dmz'] : ['Dmz', variables],
    queryFn: useCorvRequest<DmzQuery, DmzQueryVariables>(DmzDocument).bind(null, variables),
    ...options
  }
    )};

useDmzQuery.document = DmzDocument;

useDmzQuery.getKey = (variables?: DmzQueryVariables) => variables === undefined ? ['Dmz'] : ['Dmz', variables];
