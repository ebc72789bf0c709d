/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * Both filters are optional. When one is omitted, GraphQL treats the matching argument as not
 * supplied and the server's own default applies.
 */
export type UserBillsQueryVariables = Exact<{
  type?: Types.BillingAccountType | null | undefined;
  /**
   * Passed to the bills field under the argument name latest; it limits the bills inside each
   * account, not the list of accounts.
   */
  isLatest?: boolean | null | undefined;
}>;


/**
 * billingAccount is an array even when a type is given, so callers must pick an entry and allow
 * for none. Amounts come with a currency on the account, not on the individual bill.
 */
export type UserBillsQuery = { me: { billingAccount: Array<{ type: Types.BillingAccountType | null, currency: Types.AccountCurrencyType | null, bills: Array<{ paymentDueDate: string | null, fromDate: string | null, toDate: string | null, total: number | null }> | null, inventory: { tv: { products: Array<{ type: string | null, catalogueProductId: string | null }> | null } | null } | null, balance: { debtAmount: number | null, billedAmount: number | null } | null }> | null } | null };

export type BillsFragment = { paymentDueDate: string | null, fromDate: string | null, toDate: string | null, total: number | null };


/**
 * Declared before UserBillsDocument because that template reads it at module load; moving it below
 * would throw on import.
 */
export const BillsFragmentDoc = `
    fragment bills on BillDescription {
  paymentDueDate
  fromDate
  toDate
  total
}
    `;
export const UserBillsDocument = `
    query UserBills($type: BillingAccountType, $isLatest: Boolean) {
  me {
    billingAccount(type: $type) {
      type
      currency
      bills(latest: $isLatest) {
        ...bills
      }
      inventory {
        tv {
          products {
            type
            catalogueProductId
          }
        }
      }
      balance {
        debtAmount
        billedAmount
      }
    }
  }
}
    ${BillsFragmentDoc}`;

export const useUserBillsQuery = <
      TData = UserBillsQuery,
      TError = unknown
    >(
      variables?: UserBillsQueryVariables,
      options?: Omit<UseQueryOptions<UserBillsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserBillsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Distinct variables get distinct cache entries. Passing {} requests the same data as passing
    // nothing, yet it is stored under ['UserBills', {}] instead of ['UserBills'].
    return useQuery<UserBillsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserBills'] : ['UserBills', variables],
    queryFn: useGatewayRequest<UserBillsQuery, UserBillsQueryVariables>(UserBillsDocument).bind(null, variables),
    ...options
  }
    )};

useUserBillsQuery.document = UserBillsDocument;

// Use the variables given to the hook: getKey({ isLatest: true }) yields ['UserBills', { isLatest:
// true }], which is not the entry made by a call without variables.
useUserBillsQuery.getKey = (variables?: UserBillsQueryVariables) => variables === undefined ? ['UserBills'] : ['UserBills', variables];
