/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type ToggleDmzMutationVariables = Exact<{
  isEnabled: boolean;
  ipAddress?: string | null | undefined;
}>;


export type ToggleDmzMutation = { broadband: { wirelessInternetHub: { dmz: { toggleBroadbandDMZ: { isEnabled: boolean | null, ipAddress: string | null } | null } | null } | null } | null };



export const ToggleDmzDocument = `
    mutation ToggleDmz($isEnabled: Boolean!, $ipAddress: String) {
  broadband {
    wirelessInternetHub {
      dmz {
        toggleBroadbandDMZ(isEnabled: $isEnabled, ipAddress: $ipAddress) {
          isEnabled
          ipAddress
        }
      }
    }
  }
}
    `;

export const useToggleDmzMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<ToggleDmzMutation, TError, ToggleDmzMutationVariables, TContext>) => {
    
    return useMutation<ToggleDmzMutation, TError, ToggleDmzMutationVariables, TContext>(
      {
    mutationKey: ['ToggleDmz'],
    mutationFn: useCorvRequest<ToggleDmzMutation, ToggleDmzMutationVariables>(ToggleDmzDocument),
    ...options
  }
    )};

useToggleDmzMutation.getKey = () => ['ToggleDmz'];
