/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type EditWiFiSsidPasswordMutationVariables = Exact<{
  newConfig: Array<Types.BroadbandWirelessConfigurationInput> | Types.BroadbandWirelessConfigurationInput;
}>;


export type EditWiFiSsidPasswordMutation = { broadband: { wirelessInternetHub: { wirelessConfigurations: { edit: Array<{ securityLevel: Types.BroadbandWirelessSecurityLevel, isBroadcastingEnabled: boolean, band: Types.WirelessBand, isEnabled: boolean, ssid: string, password: string }> | null } | null } | null } | null };



export const EditWiFiSsidPasswordDocument = `
    mutation EditWiFiSsidPassword($newConfig: [BroadbandWirelessConfigurationInput!]!) {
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

export const useEditWiFiSsidPasswordMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<EditWiFiSsidPasswordMutation, TError, EditWiFiSsidPasswordMutationVariables, TContext>) => {
    
    return useMutation<EditWiFiSsidPasswordMutation, TError, EditWiFiSsidPasswordMutationVariables, TContext>(
      {
    mutationKey: ['EditWiFiSsidPassword'],
    mutationFn: useCorvRequest<EditWiFiSsidPasswordMutation, EditWiFiSsidPasswordMutationVariables>(EditWiFiSsidPasswordDocument),
    ...options
  }
    )};

useEditWiFiSsidPasswordMutation.getKey = () => ['EditWiFiSsidPassword'];
