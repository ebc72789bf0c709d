/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type GetStashpotActivityQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * billingAccount is a list, so there can be several stashpots, one per account, and each may be
 * null. Entries of transactions can be null too, whereas entries of billingAccount cannot. The
 * date arrives as a string and is not parsed here.
 */
export type GetStashpotActivityQuery = { me: { billingAccount: Array<{ stashpot: { transactionHistory: { closingBalanceValue: number | null, transactions: Array<{ serviceInstanceId: string | null, date: string | null, activityType: Types.MobileStashpotActivityType | null, data: number | null, newBalanceValue: number | null } | null> | null } | null } | null }> | null } | null };



/**
 * The unit and rounding are fixed in the query text: closingBalanceValue, data and newBalanceValue
 * are all asked for in GB with two decimal places. Changing a unit here would alter the meaning of
 * those numbers without changing the TypeScript type or the query key, so consumers would get no
 * compile error.
 */
export const GetStashpotActivityDocument = `
    query GetStashpotActivity {
  me {
    billingAccount(type: mobile) {
      stashpot {
        transactionHistory {
          closingBalanceValue(unit: GB, decimalPlaces: 2)
          transactions {
            serviceInstanceId
            date
            activityType
            data(unit: GB, decimalPlaces: 2)
            newBalanceValue(unit: GB, decimalPlaces: 2)
          }
        }
      }
    }
  }
}
    `;

export const useGetStashpotActivityQuery = <
      TData = GetStashpotActivityQuery,
      TError = unknown
    >(
      variables?: GetStashpotActivityQueryVariables,
      options?: Omit<UseQueryOptions<GetStashpotActivityQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetStashpotActivityQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The bound variables are undefined when the caller passes none, which suits this operation
    // because it declares no variables.
    return useQuery<GetStashpotActivityQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetStashpotActivity'] : ['GetStashpotActivity', variables],
    queryFn: useGatewayRequest<GetStashpotActivityQuery, GetStashpotActivityQueryVariables>(GetStashpotActivityDocument).bind(null, variables),
    ...options
  }
    )};

useGetStashpotActivityQuery.document = GetStashpotActivityDocument;

// The account type and units are literals in the document, so they do not appear in the key.
useGetStashpotActivityQuery.getKey = (variables?: GetStashpotActivityQueryVariables) => variables === undefined ? ['GetStashpotActivity'] : ['GetStashpotActivity', variables];
