/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type SetPortForwardingRulesMutationVariables = Exact<{
  reference: string;
  rules: Array<Types.BroadbandPortForwardingRuleInput> | Types.BroadbandPortForwardingRuleInput;
}>;


export type SetPortForwardingRulesMutation = { broadband: { wirelessInternetHub: { devices: { setPortForwardingRules: boolean | null } | null } | null } | null };



export const SetPortForwardingRulesDocument = `
    mutation setPortForwardingRules($reference: String!, $rules: [BroadbandPortForwardingRuleInput!]!) {
  broadband {
    wirelessInternetHub {
      devices {
        setPortForwardingRules(reference: $reference, rules: $rules)
      }
    }
  }
}
    `;

export const useSetPortForwardingRulesMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<SetPortForwardingRulesMutation, TError, SetPortForwardingRulesMutationVariables, TContext>) => {
    
    return useMutation<SetPortForwardingRulesMutation, TError, SetPortForwardingRulesMutationVariables, TContext>(
      {
    mutationKey: ['setPortForwardingRules'],
    mutationFn: useCorvRequest<SetPortForwardingRulesMutation, SetPortForwardingRulesMutationVariables>(SetPortForwardingRulesDocument),
    ...options
  }
    )};

useSetPortForwardingRulesMutation.getKey = () => ['setPortForwardingRules'];
