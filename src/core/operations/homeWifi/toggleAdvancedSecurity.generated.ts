/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type ToggleAdvancedSecurityMutationVariables = Exact<{ [key: string]: never; }>;


export type ToggleAdvancedSecurityMutation = { broadband: { advancedSecurity: { toggleAdvancedSecurity: { success: boolean | null } | null } | null } | null };



export const ToggleAdvancedSecurityDocument = `
    mutation toggleAdvancedSecurity {
  broadband {
    advancedSecurity {
      toggleAdvancedSecurity(isEnabled: true) {
        success
      }
    }
  }
}
    `;

export const useToggleAdvancedSecurityMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<ToggleAdvancedSecurityMutation, TError, ToggleAdvancedSecurityMutationVariables, TContext>) => {
    
    return useMutation<ToggleAdvancedSecurityMutation, TError, ToggleAdvancedSecurityMutationVariables, TContext>(
      {
    mutationKey: ['toggleAdvancedSecurity'],
    mutationFn: useCorvRequest<ToggleAdvancedSecurityMutation, ToggleAdvancedSecurityMutationVariables>(ToggleAdvancedSecurityDocument),
    ...options
  }
    )};

useToggleAdvancedSecurityMutation.getKey = () => ['toggleAdvancedSecurity'];
