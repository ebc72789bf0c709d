/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type UnpauseDeviceProfileMutationVariables = Exact<{
  reference: string;
}>;


export type UnpauseDeviceProfileMutation = { broadband: { wirelessInternetHub: { deviceGroups: { unpause: { reference: string, name: string | null, pause: { type: Types.BroadbandPauseType | null } | null } | null } | null } | null } | null };



export const UnpauseDeviceProfileDocument = `
    mutation UnpauseDeviceProfile($reference: String!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        unpause(reference: $reference) {
          reference
          name
          pause {
            type
          }
        }
      }
    }
  }
}
    `;

export const useUnpauseDeviceProfileMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<UnpauseDeviceProfileMutation, TError, UnpauseDeviceProfileMutationVariables, TContext>) => {
    
    return useMutation<UnpauseDeviceProfileMutation, TError, UnpauseDeviceProfileMutationVariables, TContext>(
      {
    mutationKey: ['UnpauseDeviceProfile'],
    mutationFn: useCorvRequest<UnpauseDeviceProfileMutation, UnpauseDeviceProfileMutationVariables>(UnpauseDeviceProfileDocument),
    ...options
  }
    )};

useUnpauseDeviceProfileMutation.getKey = () => ['UnpauseDeviceProfile'];
