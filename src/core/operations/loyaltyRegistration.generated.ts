/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type LoyaltyRegistrationMutationVariables = Exact<{
  eTag: string;
  status: boolean;
}>;


export type LoyaltyRegistrationMutation = { updateCustomerLoyalty: { changedDate: string | null, eTag: string | null, status: boolean | null, success: boolean | null } | null };



export const LoyaltyRegistrationDocument = `
    mutation LoyaltyRegistration($eTag: String!, $status: Boolean!) {
  updateCustomerLoyalty(eTag: $eTag, status: $status) {
    changedDate
    eTag
    status
    success
  }
}
    `;

export const useLoyaltyRegistrationMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<LoyaltyRegistrationMutation, TError, LoyaltyRegistrationMutationVariables, TContext>) => {
    
    return useMutation<LoyaltyRegistrationMutation, TError, LoyaltyRegistrationMutationVariables, TContext>(
      {
    mutationKey: ['LoyaltyRegistration'],
    mutationFn: useGatewayRequest<LoyaltyRegistrationMutation, LoyaltyRegistrationMutationVariables>(LoyaltyRegistrationDocument),
    ...options
  }
    )};

useLoyaltyRegistrationMutation.getKey = () => ['LoyaltyRegistration'];
