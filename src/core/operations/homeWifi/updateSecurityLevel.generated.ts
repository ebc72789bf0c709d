/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type UpdateSecurityLevelMutationVariables = Exact<{
  newConfig: Array<Types.BroadbandWirelessConfigurationInput> | Types.BroadbandWirelessConfigurationInput;
}>;


export type UpdateSecurityLevelMutation = { broadband: { wirelessInternetHub: { wirelessConfigurations: { edit: Array<{ securityLevel: Types.BroadbandWirelessSecurityLevel, isBroadcastingEnabled: boolean, band: Types.WirelessBand, isEnabled: boolean, ssid: string, password: string }> | null } | null } | null } | null };



export const UpdateSecurityLevelDocument = `
    mutation UpdateSecurityLevel($newConfig: [BroadbandWirelessConfigurationInput!]!) {
  broadband {
    wirelessInternetHub {
      wirelessConfigurations {
        edit(newConfig: $newConfig) {
          securityLevel
          isBroadcastingEnabled
          band
          isEnabled
          ssid
          password
        }
      }
    }
  }
}
    `;

export const useUpdateSecurityLevelMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateSecurityLevelMutation, TError, UpdateSecurityLevelMutationVariables, TContext>) => {
    
    return useMutation<UpdateSecurityLevelMutation, TError, UpdateSecurityLevelMutationVariables, TContext>(
      {
    mutationKey: ['UpdateSecurityLevel'],
    mutationFn: useCorvRequest<UpdateSecurityLevelMutation, UpdateSecurityLevelMutationVariables>(UpdateSecurityLevelDocument),
    ...options
  }
    )};

useUpdateSecurityLevelMutation.getKey = () => ['UpdateSecurityLevel'];
