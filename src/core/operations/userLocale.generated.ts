/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type UserLocaleQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Currency comes from the billing accounts and country from the customer's addresses, two
 * independent lists that may each be null or empty. Nothing links an address to an account. The
 * usage.primary flag marks the main address, so select by it rather than by position, and allow
 * for usage being null.
 */
export type UserLocaleQuery = { me: { billingAccount: Array<{ currency: Types.AccountCurrencyType | null }> | null, customerDetails: { addresses: Array<{ locality: string | null, countryCode: string | null, usage: { primary: boolean | null } | null }> | null } | null } | null };



/**
 * billingAccount is requested without a type argument, unlike the product queries that fix it to
 * triplePlay, so it is not narrowed to that type.
 */
export const UserLocaleDocument = `
    query UserLocale {
  me {
    billingAccount {
      currency
    }
    customerDetails {
      addresses {
        usage {
          primary
        }
        locality
        countryCode
      }
    }
  }
}
    `;

export const useUserLocaleQuery = <
      TData = UserLocaleQuery,
      TError = unknown
    >(
      variables?: UserLocaleQueryVariables,
      options?: Omit<UseQueryOptions<UserLocaleQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserLocaleQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The default key changes with variables, but the response does not depend on them because the
    // query declares none.
    return useQuery<UserLocaleQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserLocale'] : ['UserLocale', variables],
    queryFn: useGatewayRequest<UserLocaleQuery, UserLocaleQueryVariables>(UserLocaleDocument).bind(null, variables),
    ...options
  }
    )};

useUserLocaleQuery.document = UserLocaleDocument;

// Call it with no argument when the hook was also called with none; an empty object leads to a
// different key.
useUserLocaleQuery.getKey = (variables?: UserLocaleQueryVariables) => variables === undefined ? ['UserLocale'] : ['UserLocale', variables];
