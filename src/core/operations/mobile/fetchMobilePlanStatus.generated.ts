/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * An index signature of never rejects any named property, so {} is the only useful object to pass.
 */
export type FetchMobilePlanStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type FetchMobilePlanStatusQuery = { mobile: { plans: Array<{ status: { primary: Types.MobilePrimaryStatus | null } | null } | null> | null } | null };

export type PlanStatusFragment = { status: { primary: Types.MobilePrimaryStatus | null } | null };


/**
 * Must stay above the query document: the template string below reads this constant while the
 * module loads, and a const cannot be read before its declaration has run.
 */
export const PlanStatusFragmentDoc = `
    fragment planStatus on MobilePlan {
  status {
    primary
  }
}
    `;
/**
 * The spread of planStatus resolves only because the fragment text is appended at the end. The
 * operation takes no status argument, so plans are requested without a status filter.
 */
export const FetchMobilePlanStatusDocument = `
    query FetchMobilePlanStatus {
  mobile {
    plans {
      ...planStatus
    }
  }
}
    ${PlanStatusFragmentDoc}`;

export const useFetchMobilePlanStatusQuery = <
      TData = FetchMobilePlanStatusQuery,
      TError = unknown
    >(
      variables?: FetchMobilePlanStatusQueryVariables,
      options?: Omit<UseQueryOptions<FetchMobilePlanStatusQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<FetchMobilePlanStatusQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Omitting variables gives the one-element key ['FetchMobilePlanStatus'], while passing {}
    // gives ['FetchMobilePlanStatus', {}], a different key for the same request.
    return useQuery<FetchMobilePlanStatusQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['FetchMobilePlanStatus'] : ['FetchMobilePlanStatus', variables],
    queryFn: useGatewayRequest<FetchMobilePlanStatusQuery, FetchMobilePlanStatusQueryVariables>(FetchMobilePlanStatusDocument).bind(null, variables),
    ...options
  }
    )};

useFetchMobilePlanStatusQuery.document = FetchMobilePlanStatusDocument;

// Repeats the hook's undefined check, so both must change together or lookups by this key will
// miss the hook's entry.
useFetchMobilePlanStatusQuery.getKey = (variables?: FetchMobilePlanStatusQueryVariables) => variables === undefined ? ['FetchMobilePlanStatus'] : ['FetchMobilePlanStatus', variables];
