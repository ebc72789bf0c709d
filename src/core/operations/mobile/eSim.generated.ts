/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * The document declares $status as a required list, and GraphQL coerces a lone value to a one-item
 * list, so both forms are accepted. They still build different query keys: { status: x } and {
 * status: [x] } are separate entries for the same request. Leaving sid out omits the id argument.
 */
export type ESimQueryVariables = Exact<{
  status: Array<Types.MobilePrimaryStatus> | Types.MobilePrimaryStatus;
  sid?: string | null | undefined;
}>;


/**
 * Entries of plans can be null, while entries of dataPlans cannot. sim and availableSim share one
 * shape and are null independently, so test each before reading its fields.
 */
export type ESimQuery = { mobile: { plans: Array<{ friendlyName: string | null, id: string | null, phoneNumber: string | null, dataPlans: Array<{ baseAllowance: string | null }> | null, sim: { type: Types.SimType | null, smdpHostAddress: string | null, matchingId: string | null, qrCode: string | null, status: string | null, fulfilmentDate: string | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null } | null, availableSim: { type: Types.SimType | null, smdpHostAddress: string | null, matchingId: string | null, qrCode: string | null, status: string | null, fulfilmentDate: string | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null } | null, status: { primary: Types.MobilePrimaryStatus | null } | null } | null> | null } | null };



export const ESimDocument = `
    query ESim($status: [MobilePrimaryStatus!]!, $sid: String) {
  mobile {
    plans(status: $status, id: $sid) {
      dataPlans {
        baseAllowance
      }
      sim {
        type
        smdpHostAddress
        matchingId
        qrCode
        status
        fulfilmentDate
        fulfilmentMethod
      }
      availableSim {
        type
        smdpHostAddress
        matchingId
        qrCode
        status
        fulfilmentDate
        fulfilmentMethod
      }
      status {
        primary
      }
      friendlyName
      id
      phoneNumber
    }
  }
}
    `;

export const useESimQuery = <
      TData = ESimQuery,
      TError = unknown
    >(
      variables: ESimQueryVariables,
      options?: Omit<UseQueryOptions<ESimQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ESimQuery, TError, TData>['queryKey'] }
    ) => {
    
    // useGatewayRequest runs on each render and returns the fetcher; bind fixes variables as its
    // first argument, so anything useQuery passes lands after them. Spreading options last lets a
    // caller replace queryKey or queryFn.
    return useQuery<ESimQuery, TError, TData>(
      {
    queryKey: ['ESim', variables],
    queryFn: useGatewayRequest<ESimQuery, ESimQueryVariables>(ESimDocument).bind(null, variables),
    ...options
  }
    )};

useESimQuery.document = ESimDocument;

// Builds the same key as the hook does by default. A caller that passes its own queryKey in
// options has to use that key instead.
useESimQuery.getKey = (variables: ESimQueryVariables) => ['ESim', variables];
