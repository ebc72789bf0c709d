/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type VipRewardsQueryVariables = Exact<{
  rewardsContext?: string | null | undefined;
}>;


export type VipRewardsQuery = { vip: { rewards: Array<{ heading: string, subHeading: string | null, type: string | null, group: string, image: { url: string | null } | null, journey: { url: string | null, label: string | null } | null, analytics: { reference: string | null } | null }> | null } | null };



export const VipRewardsDocument = `
    query VipRewards($rewardsContext: String) {
  vip {
    rewards(context: $rewardsContext) {
      heading
      subHeading
      image {
        url
      }
      journey {
        url
        label
      }
      type
      group
      analytics {
        reference
      }
    }
  }
}
    `;

export const useVipRewardsQuery = <
      TData = VipRewardsQuery,
      TError = unknown
    >(
      variables?: VipRewardsQueryVariables,
      options?: Omit<UseQueryOptions<VipRewardsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<VipRewardsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<VipRewardsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['VipRewards'] : ['VipRewards', variables],
    queryFn: useGatewayRequest<VipRewardsQuery, VipRewardsQueryVariables>(VipRewardsDocument).bind(null, variables),
    ...options
  }
    )};

useVipRewardsQuery.document = VipRewardsDocument;

useVipRewardsQuery.getKey = (variables?: VipRewardsQueryVariables) => variables === undefined ? ['VipRewards'] : ['VipRewards', variables];
