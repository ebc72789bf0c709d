/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type FetchStashpotRollOptionsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * hasEnoughDataToRoll has three outcomes: true, false and null, and a null at mobile, account or
 * stashpot removes it altogether. Both lists in rollOptions may be null, but only
 * availableIncrements may also contain null entries.
 */
export type FetchStashpotRollOptionsQuery = { mobile: { account: { stashpot: { hasEnoughDataToRoll: boolean | null, rollOptions: { eligiblePlans: Array<string> | null, availableIncrements: Array<string | null> | null } | null } | null } | null } | null };



export const FetchStashpotRollOptionsDocument = `
    query FetchStashpotRollOptions {
  mobile {
    account {
      stashpot {
        hasEnoughDataToRoll
        rollOptions {
          eligiblePlans
          availableIncrements
        }
      }
    }
  }
}
    `;

/**
 * TData is what the caller receives and defaults to the raw response. It differs from the response
 * type only when options transform the data, for example through a select function.
 */
export const useFetchStashpotRollOptionsQuery = <
      TData = FetchStashpotRollOptionsQuery,
      TError = unknown
    >(
      variables?: FetchStashpotRollOptionsQueryVariables,
      options?: Omit<UseQueryOptions<FetchStashpotRollOptionsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<FetchStashpotRollOptionsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Since options come last, a property present there wins even when its value is undefined:
    // passing { queryKey: undefined } wipes out the default key, whereas leaving the property out
    // keeps it.
    return useQuery<FetchStashpotRollOptionsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['FetchStashpotRollOptions'] : ['FetchStashpotRollOptions', variables],
    queryFn: useGatewayRequest<FetchStashpotRollOptionsQuery, FetchStashpotRollOptionsQueryVariables>(FetchStashpotRollOptionsDocument).bind(null, variables),
    ...options
  }
    )};

useFetchStashpotRollOptionsQuery.document = FetchStashpotRollOptionsDocument;

// With no argument this yields ['FetchStashpotRollOptions'], which matches a hook called without
// variables but not one called with {}.
useFetchStashpotRollOptionsQuery.getKey = (variables?: FetchStashpotRollOptionsQueryVariables) => variables === undefined ? ['FetchStashpotRollOptions'] : ['FetchStashpotRollOptions', variables];
