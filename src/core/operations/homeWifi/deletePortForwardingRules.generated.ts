/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DeletePortForwardingRulesMutationVariables = Exact<{
  reference: string;
}>;


export type DeletePortForwardingRulesMutation = { broadband: { wirelessInternetHub: { devices: { setPortForwardingRules: boolean | null } | null } | null } | null };



export const DeletePortForwardingRulesDocument = `
    mutation deletePortForwardingRules($reference: String!) {
  broadband {
    wirelessInternetHub {
      devices {
        setPortForwardingRules(reference: $reference, rules: [])
      }
    }
  }
}
    `;

export const useDeletePortForwardingRulesMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<DeletePortForwardingRulesMutation, TError, DeletePortForwardingRulesMutationVariables, TContext>) => {
    
    return useMutation<DeletePortForwardingRulesMutation, TError, DeletePortForwardingRulesMutationVariables, TContext>(
      {
    mutationKey: ['deletePortForwardingRules'],
    mutationFn: useCorvRequest<DeletePortForwardingRulesMutation, DeletePortForwardingRulesMutationVariables>(DeletePortForwardingRulesDocument),
    ...options
  }
    )};

useDeletePortForwardingRulesMutation.getKey = () => ['deletePortForwardingRules'];
