/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type UnpauseDeviceMutationVariables = Exact<{
  id: string;
}>;


export type UnpauseDeviceMutation = { broadband: { wirelessInternetHub: { devices: { unpause: { pause: { type: Types.BroadbandPauseType | null, end: string | null } | null } | null } | null } | null } | null };



export const UnpauseDeviceDocument = `
    mutation UnpauseDevice($id: String!) {
  broadband {
    wirelessInternetHub {
      devices {
        unpause(reference: $id) {
          pause {
            type
            end
          }
        }
      }
    }
  }
}
    `;

export const useUnpauseDeviceMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<UnpauseDeviceMutation, TError, UnpauseDeviceMutationVariables, TContext>) => {
    
    return useMutation<UnpauseDeviceMutation, TError, UnpauseDeviceMutationVariables, TContext>(
      {
    mutationKey: ['UnpauseDevice'],
    mutationFn: useCorvRequest<UnpauseDeviceMutation, UnpauseDeviceMutationVariables>(UnpauseDeviceDocument),
    ...options
  }
    )};

useUnpauseDeviceMutation.getKey = () => ['UnpauseDevice'];
