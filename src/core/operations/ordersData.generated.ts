/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type OrdersDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Entries of orders and events are non-null, but either list can be null, and so can an event's
 * visit. Check visit before reading startTime or endTime, which are strings and may be null
 * themselves.
 */
export type OrdersDataQuery = { me: { orders: Array<{ title: string | null, events: Array<{ type: string | null, subtype: string | null, visit: { endTime: string | null, startTime: string | null } | null }> | null }> | null } | null };



export const OrdersDataDocument = `
    query ordersData {
  me {
    orders {
      title
      events {
        type
        subtype
        visit {
          endTime
          startTime
        }
      }
    }
  }
}
    `;

/**
 * The options type drops queryKey and adds it back as optional, so callers can pass other settings
 * without having to supply a key.
 */
export const useOrdersDataQuery = <
      TData = OrdersDataQuery,
      TError = unknown
    >(
      variables?: OrdersDataQueryVariables,
      options?: Omit<UseQueryOptions<OrdersDataQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<OrdersDataQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The key root starts with a lower-case letter, as the operation name does. A handwritten
    // ['OrdersData'] would not match it.
    return useQuery<OrdersDataQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['ordersData'] : ['ordersData', variables],
    queryFn: useGatewayRequest<OrdersDataQuery, OrdersDataQueryVariables>(OrdersDataDocument).bind(null, variables),
    ...options
  }
    )};

useOrdersDataQuery.document = OrdersDataDocument;

// Prefer this over a literal key, since it follows the hook's casing and its handling of omitted
// variables.
useOrdersDataQuery.getKey = (variables?: OrdersDataQueryVariables) => variables === undefined ? ['ordersData'] : ['ordersData', variables];
