/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * All three values are required strings, amount included, so a numeric amount has to be converted
 * before the call.
 */
export type RollDataToPlanMutationVariables = Exact<{
  eligiblePlanId: string;
  amount: string;
  accountNumber: string;
}>;


/**
 * success is nullable and sits below four nullable levels, so a response can arrive without
 * confirming the roll. Only an explicit true does that.
 */
export type RollDataToPlanMutation = { mobile: { account: { stashpot: { rollDataToPlan: { success: boolean | null } | null } | null } | null } | null };



/**
 * accountNumber selects the account at the mobile root, while the plan id and amount go to the
 * inner rollDataToPlan field.
 */
export const RollDataToPlanDocument = `
    mutation RollDataToPlan($eligiblePlanId: String!, $amount: String!, $accountNumber: String!) {
  mobile(accountNumber: $accountNumber) {
    account {
      stashpot {
        rollDataToPlan(id: $eligiblePlanId, amount: $amount) {
          success
        }
      }
    }
  }
}
    `;

export const useRollDataToPlanMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<RollDataToPlanMutation, TError, RollDataToPlanMutationVariables, TContext>) => {
    
    // Unlike the query hooks, nothing is bound here: the variables arrive when the mutation is
    // triggered. Callbacks in options are merged last and can also replace mutationFn.
    return useMutation<RollDataToPlanMutation, TError, RollDataToPlanMutationVariables, TContext>(
      {
    mutationKey: ['RollDataToPlan'],
    mutationFn: useGatewayRequest<RollDataToPlanMutation, RollDataToPlanMutationVariables>(RollDataToPlanDocument),
    ...options
  }
    )};

// Carries no variables, so rolls for different plans or accounts share this key.
useRollDataToPlanMutation.getKey = () => ['RollDataToPlan'];
