/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type PauseDeviceDurationMutationVariables = Exact<{
  id: string;
  duration?: string | null | undefined;
}>;


export type PauseDeviceDurationMutation = { broadband: { wirelessInternetHub: { devices: { pause: { pause: { type: Types.BroadbandPauseType | null, end: string | null } | null } | null } | null } | null } | null };



export const PauseDeviceDurationDocument = `
    mutation PauseDeviceDuration($id: String!, $duration: String) {
  broadband {
    wirelessInternetHub {
      devices {
        pause(reference: $id, duration: $duration) {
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

export const usePauseDeviceDurationMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<PauseDeviceDurationMutation, TError, PauseDeviceDurationMutationVariables, TContext>) => {
    
    return useMutation<PauseDeviceDurationMutation, TError, PauseDeviceDurationMutationVariables, TContext>(
      {
    mutationKey: ['PauseDeviceDuration'],
    mutationFn: useCorvRequest<PauseDeviceDurationMutation, PauseDeviceDurationMutationVariables>(PauseDeviceDurationDocument),
    ...options
  }
    )};

usePauseDeviceDurationMutation.getKey = () => ['PauseDeviceDuration'];
