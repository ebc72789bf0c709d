/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type VipStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type VipStatusQuery = { me: { parties: Array<{ customerLoyalty: { eTag: string | null, registered: { status: boolean | null, changedDate: string | null } | null, tenure: { tier: { code: string | null, name: string | null, description: string | null } | null, duration: { years: number | null, months: number | null, days: number | null } | null } | null, eligibility: { register: { eligible: boolean | null, reason: string | null, code: string | null } | null, redeem: { eligible: boolean | null, reason: string | null, code: string | null } | null } | null } | null }> | null } | null };

export type TenureFragment = { tier: { code: string | null, name: string | null, description: string | null } | null, duration: { years: number | null, months: number | null, days: number | null } | null };


export const TenureFragmentDoc = `
    fragment tenure on LoyaltyTenureType {
  tier {
    code
    name
    description
  }
  duration {
    years
    months
    days
  }
}
    `;
export const VipStatusDocument = `
    query VipStatus {
  me {
    parties {
      customerLoyalty {
        registered {
          status
          changedDate
        }
        eTag
        tenure {
          ...tenure
        }
        eligibility {
          register {
            eligible
            reason
            code
          }
          redeem {
            eligible
            reason
            code
          }
        }
      }
    }
  }
}
    ${TenureFragmentDoc}`;

export const useVipStatusQuery = <
      TData = VipStatusQuery,
      TError = unknown
    >(
      variables?: VipStatusQueryVariables,
      options?: Omit<UseQueryOptions<VipStatusQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<VipStatusQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<VipStatusQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['VipStatus'] : ['VipStatus', variables],
    queryFn: useGatewayRequest<VipStatusQuery, VipStatusQueryVariables>(VipStatusDocument).bind(null, variables),
    ...options
  }
    )};

useVipStatusQuery.document = VipStatusDocument;

useVipStatusQuery.getKey = (variables?: VipStatusQueryVariables) => variables === undefined ? ['VipStatus'] : ['VipStatus', variables];
