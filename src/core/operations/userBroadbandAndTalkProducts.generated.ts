/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * No inputs, since the product filter is written into the query text. Asking for other product
 * types means changing the document, not passing variables.
 */
export type UserBroadbandAndTalkProductsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Broadband and talk products arrive in one list, so type is what separates them, and it is a
 * plain nullable string rather than an enum. The lineSpeeds object can be null for a product, and
 * each figure inside it can be null on its own, so a missing speed must not be read as zero. The
 * contract's duration and remainingDuration are strings and need parsing before any arithmetic.
 */
export type UserBroadbandAndTalkProductsQuery = { me: { portfolio: { products: Array<{ type: string | null, status: Types.CustomerPortfolioStatusEnum | null, reference: string | null, billName: string | null, lineSpeeds: { advertisedDownloadSpeed: number | null, lowerEstimatedAccessLineSpeed: number | null, maximumDownloadSpeed: number | null, maximumUploadSpeed: number | null, minimumAccessLineSpeed: number | null, minimumDownloadSpeed: number | null, minimumGuaranteedDownloadSpeed: number | null, minimumGuaranteedDownloadSyncSpeed: number | null, minimumUploadSpeed: number | null, normallyAvailableDownloadSpeedLower: number | null, normallyAvailableDownloadSpeedUpper: number | null, normallyAvailableUploadSpeedLower: number | null, normallyAvailableUploadSpeedUpper: number | null, upperEstimatedAccessLineSpeed: number | null } | null, contract: { duration: string | null, endDate: string | null, remainingDuration: string | null, type: Types.ProductContractType | null } | null }> | null } | null } | null };



/**
 * The filter is sent as enum literals inside the text, so the compiler does not check BROADBAND
 * and TALK against the schema types. Several speed fields differ by one word, such as
 * minimumGuaranteedDownloadSpeed and minimumGuaranteedDownloadSyncSpeed, and they are separate
 * values.
 */
export const UserBroadbandAndTalkProductsDocument = `
    query UserBroadbandAndTalkProducts {
  me {
    portfolio {
      products(filter: {productType: [BROADBAND, TALK]}) {
        type
        status
        reference
        billName
        lineSpeeds {
          advertisedDownloadSpeed
          lowerEstimatedAccessLineSpeed
          maximumDownloadSpeed
          maximumUploadSpeed
          minimumAccessLineSpeed
          minimumDownloadSpeed
          minimumGuaranteedDownloadSpeed
          minimumGuaranteedDownloadSyncSpeed
          minimumUploadSpeed
          normallyAvailableDownloadSpeedLower
          normallyAvailableDownloadSpeedUpper
          normallyAvailableUploadSpeedLower
          normallyAvailableUploadSpeedUpper
          upperEstimatedAccessLineSpeed
        }
        contract {
          duration
          endDate
          remainingDuration
          type
        }
      }
    }
  }
}
    `;

export const useUserBroadbandAndTalkProductsQuery = <
      TData = UserBroadbandAndTalkProductsQuery,
      TError = unknown
    >(
      variables?: UserBroadbandAndTalkProductsQueryVariables,
      options?: Omit<UseQueryOptions<UserBroadbandAndTalkProductsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserBroadbandAndTalkProductsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Results live under this operation's own key, so a refetch of another product query does not
    // by itself refresh them. With bind the request function receives undefined as its first
    // argument when the caller passes no variables.
    return useQuery<UserBroadbandAndTalkProductsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserBroadbandAndTalkProducts'] : ['UserBroadbandAndTalkProducts', variables],
    queryFn: useGatewayRequest<UserBroadbandAndTalkProductsQuery, UserBroadbandAndTalkProductsQueryVariables>(UserBroadbandAndTalkProductsDocument).bind(null, variables),
    ...options
  }
    )};

useUserBroadbandAndTalkProductsQuery.document = UserBroadbandAndTalkProductsDocument;

// Returns the hook's default key; a caller that overrides queryKey in options has to keep track of
// that key itself.
useUserBroadbandAndTalkProductsQuery.getKey = (variables?: UserBroadbandAndTalkProductsQueryVariables) => variables === undefined ? ['UserBroadbandAndTalkProducts'] : ['UserBroadbandAndTalkProducts', variables];
