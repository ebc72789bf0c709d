/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type PauseDeviceGroupDurationMutationVariables = Exact<{
  id: string;
  duration?: string | null | undefined;
}>;


export type PauseDeviceGroupDurationMutation = { broadband: { wirelessInternetHub: { deviceGroups: { pause: { type: Types.BroadbandPauseType | null, end: string | null } | null } | null } | null } | null };



export const PauseDeviceGroupDurationDocument = `
    mutation PauseDeviceGroupDuration($id: String!, $duration: String) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        pause(reference: $id, duration: $duration) {
          type
          end
        }
      }
    }
  }
}
    `;

export const usePauseDeviceGroupDurationMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<PauseDeviceGroupDurationMutation, TError, PauseDeviceGroupDurationMutationVariables, TContext>) => {
    
    return useMutation<PauseDeviceGroupDurationMutation, TError, PauseDeviceGroupDurationMutationVariables, TContext>(
      {
    mutationKey: ['PauseDeviceGroupDuration'],
    mutationFn: useCorvRequest<PauseDeviceGroupDurationMutation, PauseDeviceGroupDurationMutationVariables>(PauseDeviceGroupDurationDocument),
    ...options
  }
    )};

usePauseDeviceGroupDurationMutation.getKey = () => ['PauseDeviceGroupDuration'];
