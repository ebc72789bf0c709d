/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type UserProductsStatusQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Carries status and subStatus for each product but no name or category. To join a row with
 * another product query, use reference, and skip rows where it is null.
 */
export type UserProductsStatusQuery = { me: { portfolio: { products: Array<{ connectionTechnology: string | null, reference: string | null, status: Types.CustomerPortfolioStatusEnum | null, subStatus: Types.CustomerPortfolioProductSubStatus | null, type: string | null }> | null } | null } | null };



/**
 * The products field has no filter and no behaviours argument, whereas UserProducts asks for
 * ROLLUP_MINIBOXES. The two lists may thus differ in length and order.
 */
export const UserProductsStatusDocument = `
    query UserProductsStatus {
  me {
    portfolio {
      products {
        connectionTechnology
        reference
        status
        subStatus
        type
      }
    }
  }
}
    `;

export const useUserProductsStatusQuery = <
      TData = UserProductsStatusQuery,
      TError = unknown
    >(
      variables?: UserProductsStatusQueryVariables,
      options?: Omit<UseQueryOptions<UserProductsStatusQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserProductsStatusQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Status is cached apart from the fuller product data, so it can be refetched on its own, and
    // the two can hold results of different age.
    return useQuery<UserProductsStatusQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserProductsStatus'] : ['UserProductsStatus', variables],
    queryFn: useGatewayRequest<UserProductsStatusQuery, UserProductsStatusQueryVariables>(UserProductsStatusDocument).bind(null, variables),
    ...options
  }
    )};

// Exposes the query text on the hook, so code holding the hook can reach the document without a
// second import.
useUserProductsStatusQuery.document = UserProductsStatusDocument;

// Plain function, not a hook, so it can be called outside rendering, for instance to address this
// cache entry after a change in product status.
useUserProductsStatusQuery.getKey = (variables?: UserProductsStatusQueryVariables) => variables === undefined ? ['UserProductsStatus'] : ['UserProductsStatus', variables];
