/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from '@tanstack/react-query';
import { useGatewayRequest } from 'core/gateway/request';
export type UserProfileQueryVariables = Exact<{ [key: string]: never; }>;


export type UserProfileQuery = { identity: { roles: Array<string> | null } | null };



export const UserProfileDocument = `
    query UserProfile {
  identity {
    roles
  }
}
    `;

export const useUserProfileQuery = <
      TData = UserProfileQuery,
      TError = unknown
    >(
      variables?: UserProfileQueryVariables,
      options?: Omit<UseQueryOptions<UserProfileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserProfileQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<UserProfileQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserProfile'] : ['UserProfile', variables],
    queryFn: useGatewayRequest<UserProfileQuery, UserProfileQueryVariables>(UserProfileDocument).bind(null, variables),
    ...options
  }
    )};

useUserProfileQuery.document = UserProfileDocument;

useUserProfileQuery.getKey = (variables?: UserProfileQueryVariables) => variables === undefined ? ['UserProfile'] : ['UserProfile', variables];
