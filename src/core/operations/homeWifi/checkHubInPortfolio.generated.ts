/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type CheckHubInPortfolioQueryVariables = Exact<{
  filter?: Types.CustomerPortfolioProductFilterInput | null | undefined;
}>;


export type CheckHubInPortfolioQuery = { me: { portfolio: { products: Array<{ reference: string | null, status: Types.CustomerPortfolioStatusEnum | null, type: string | null }> | null } | null } | null };



export const CheckHubInPortfolioDocument = `
    query CheckHubInPortfolio($filter: CustomerPortfolioProductFilterInput) {
  me {
    portfolio {
      products(filter: $filter) {
        reference
        status
        type
      }
    }
  }
}
    `;

export const useCheckHubInPortfolioQuery = <
      TData = CheckHubInPortfolioQuery,
      TError = unknown
    >(
      variables?: CheckHubInPortfolioQueryVariables,
      options?: Omit<UseQueryOptions<CheckHubInPortfolioQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CheckHubInPortfolioQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CheckHubInPortfolioQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['CheckHubInPortfolio'] : ['CheckHubInPortfolio', variables],
    queryFn: useCorvRequest<CheckHubInPortfolioQuery, CheckHubInPortfolioQueryVariables>(CheckHubInPortfolioDocument).bind(null, variables),
    ...options
  }
    )};

useCheckHubInPortfolioQuery.document = CheckHubInPortfolioDocument;

useCheckHubInPortfolioQuery.getKey = (variables?: CheckHubInPortfolioQueryVariables) => variables === undefined ? ['CheckHubInPortfolio'] : ['CheckHubInPortfolio', variables];
