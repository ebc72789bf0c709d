/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type WakeupProfileFromDowntimeMutationVariables = Exact<{
  reference: string;
}>;


export type WakeupProfileFromDowntimeMutation = { broadband: { wirelessInternetHub: { deviceGroups: { wakeup: { reference: string, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null } | null } | null } | null } | null };



export const WakeupProfileFromDowntimeDocument = `
    mutation WakeupProfileFromDowntime($reference: String!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        wakeup(groupReference: $reference) {
          reference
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

export const useWakeupProfileFromDowntimeMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<WakeupProfileFromDowntimeMutation, TError, WakeupProfileFromDowntimeMutationVariables, TContext>) => {
    
    return useMutation<WakeupProfileFromDowntimeMutation, TError, WakeupProfileFromDowntimeMutationVariables, TContext>(
      {
    mutationKey: ['WakeupProfileFromDowntime'],
    mutationFn: useCorvRequest<WakeupProfileFromDowntimeMutation, WakeupProfileFromDowntimeMutationVariables>(WakeupProfileFromDowntimeDocument),
    ...options
  }
    )};

useWakeupProfileFromDowntimeMutation.getKey = () => ['WakeupProfileFromDowntime'];
