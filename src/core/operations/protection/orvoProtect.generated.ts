/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useOrvoProtectRequest } from 'core/gateway/useOrvoProtectRequest';
export type OrvoProtectQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null at any level means the policy state is unknown, which is different from hasPolicy being
 * false. The capitalised CustomerPolicies must match the field name in the query text exactly.
 */
export type OrvoProtectQuery = { policyDetails: { CustomerPolicies: { hasPolicy: boolean | null } | null } | null };



export const OrvoProtectDocument = `
    query OrvoProtect {
  policyDetails {
    CustomerPolicies {
      hasPolicy
    }
  }
}
    `;

export const useOrvoProtectQuery = <
      TData = OrvoProtectQuery,
      TError = unknown
    >(
      variables?: OrvoProtectQueryVariables,
      options?: Omit<UseQueryOptions<OrvoProtectQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<OrvoProtectQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The request goes through useOrvoProtectRequest instead of the gateway hook used by the
    // sibling operations, while caching uses the same useQuery. Swapping the request hook would
    // send this query through a different path.
    return useQuery<OrvoProtectQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['OrvoProtect'] : ['OrvoProtect', variables],
    queryFn: useOrvoProtectRequest<OrvoProtectQuery, OrvoProtectQueryVariables>(OrvoProtectDocument).bind(null, variables),
    ...options
  }
    )};

useOrvoProtectQuery.document = OrvoProtectDocument;

// Repeats the key expression from the hook, so a change to one needs the same change in the other
// for cache lookups to keep matching.
useOrvoProtectQuery.getKey = (variables?: OrvoProtectQueryVariables) => variables === undefined ? ['OrvoProtect'] : ['OrvoProtect', variables];
