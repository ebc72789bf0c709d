/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type PrioritiseDeviceMutationVariables = Exact<{
  reference: string;
  durationInMinutes: number;
}>;


export type PrioritiseDeviceMutation = { broadband: { wirelessInternetHub: { devices: { prioritise: { prioritisation: { endsAt: string | null } | null } | null } | null } | null } | null };



export const PrioritiseDeviceDocument = `
    mutation prioritiseDevice($reference: String!, $durationInMinutes: Int!) {
  broadband {
    wirelessInternetHub {
      devices {
        prioritise(reference: $reference, durationInMinutes: $durationInMinutes) {
          prioritisation {
            endsAt
          }
        }
      }
    }
  }
}
    `;

export const usePrioritiseDeviceMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<PrioritiseDeviceMutation, TError, PrioritiseDeviceMutationVariables, TContext>) => {
    
    return useMutation<PrioritiseDeviceMutation, TError, PrioritiseDeviceMutationVariables, TContext>(
      {
    mutationKey: ['prioritiseDevice'],
    mutationFn: useCorvRequest<PrioritiseDeviceMutation, PrioritiseDeviceMutationVariables>(PrioritiseDeviceDocument),
    ...options
  }
    )};

usePrioritiseDeviceMutation.getKey = () => ['prioritiseDevice'];
