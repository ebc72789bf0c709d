/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type CatalogueProductQueryVariables = Exact<{
  recommendationContext: Types.CatalogueContextEnum;
  channel: Types.SalesChannel;
  context: string;
}>;


export type CatalogueProductQuery = { sales: { catalogue: { products: Array<{ recommendationId: string | null, decisionId: string | null, actionPath: string | null, content: { contentId: string | null, heading: string | null, description: string | null, disclaimer: string | null, image: { url: string | null, alt: string | null, contentId: string | null } | null, logo: { url: string | null, alt: string | null, contentId: string | null } | null, highlight: { label: string | null, theme: string | null, position: string | null } | null, pricing: { formattedPrice: string | null, formattedUndiscountedPrice: string | null, prefix: string | null, suffix: string | null, contractDisclaimer: string | null, contentId: string | null, oneOff: { formattedPrice: string | null, formattedUndiscountedPrice: string | null, prefix: string | null, suffix: string | null, contractDisclaimer: string | null } | null } | null, action: { label: string | null, path: string | null, directive: Types.CatalogueProductActionDirective | null } | null, additionalInfo: { label: string | null, path: string | null, directive: Types.CatalogueProductActionDirective | null } | null } | null }> | null } | null } | null };



export const CatalogueProductDocument = `
    query CatalogueProduct($recommendationContext: CatalogueContextEnum!, $channel: SalesChannel!, $context: String!) {
  sales {
    catalogue(
      context: $recommendationContext
      filter: {recommendations: {channel: $channel, context: $context}}
    ) {
      products {
        recommendationId
        decisionId
        actionPath
        content {
          contentId
          heading
          description
          image {
            url
            alt
            contentId
          }
          logo {
            url
            alt
            contentId
          }
          highlight {
            label
            theme
            position
          }
          disclaimer
          pricing {
            formattedPrice
            formattedUndiscountedPrice
            prefix
            suffix
            contractDisclaimer
            contentId
            oneOff {
              formattedPrice
              formattedUndiscountedPrice
              prefix
              suffix
              contractDisclaimer
            }
          }
          action {
            label
            path
            directive
          }
          additionalInfo {
            label
            path
            directive
          }
        }
      }
    }
  }
}
    `;

export const useCatalogueProductQuery = <
      TData = CatalogueProductQuery,
      TError = unknown
    >(
      variables: CatalogueProductQueryVariables,
      options?: Omit<UseQueryOptions<CatalogueProductQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CatalogueProductQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CatalogueProductQuery, TError, TData>(
      {
    queryKey: ['CatalogueProduct', variables],
    queryFn: useGatewayRequest<CatalogueProductQuery, CatalogueProductQueryVariables>(CatalogueProductDocument).bind(null, variables),
    ...options
  }
    )};

useCatalogueProductQuery.document = CatalogueProductDocument;

useCatalogueProductQuery.getKey = (variables: CatalogueProductQueryVariables) => ['CatalogueProduct', variables];
