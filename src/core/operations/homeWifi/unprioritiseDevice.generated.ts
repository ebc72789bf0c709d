/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type UnprioritiseDeviceMutationVariables = Exact<{
  reference: string;
}>;


export type UnprioritiseDeviceMutation = { broadband: { wirelessInternetHub: { devices: { unprioritise: { reference: string } | null } | null } | null } | null };



export const UnprioritiseDeviceDocument = `
    mutation unprioritiseDevice($reference: String!) {
  broadband {
    wirelessInternetHub {
      devices {
        unprioritise(reference: $reference) {
          reference
        }
      }
    }
  }
}
    `;

export const useUnprioritiseDeviceMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<UnprioritiseDeviceMutation, TError, UnprioritiseDeviceMutationVariables, TContext>) => {
    
    return useMutation<UnprioritiseDeviceMutation, TError, UnprioritiseDeviceMutationVariables, TContext>(
      {
    mutationKey: ['unprioritiseDevice'],
    mutationFn: useCorvRequest<UnprioritiseDeviceMutation, UnprioritiseDeviceMutationVariables>(UnprioritiseDeviceDocument),
    ...options
  }
    )};

useUnprioritiseDeviceMutation.getKey = () => ['unprioritiseDevice'];
