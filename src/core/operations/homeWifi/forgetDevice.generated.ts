/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type ForgetDeviceMutationVariables = Exact<{
  id: string;
}>;


export type ForgetDeviceMutation = { broadband: { wirelessInternetHub: { devices: { forget: boolean | null } | null } | null } | null };



export const ForgetDeviceDocument = `
    mutation ForgetDevice($id: String!) {
  broadband {
    wirelessInternetHub {
      devices {
        forget(reference: $id)
      }
    }
  }
}
    `;

export const useForgetDeviceMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<ForgetDeviceMutation, TError, ForgetDeviceMutationVariables, TContext>) => {
    
    return useMutation<ForgetDeviceMutation, TError, ForgetDeviceMutationVariables, TContext>(
      {
    mutationKey: ['ForgetDevice'],
    mutationFn: useCorvRequest<ForgetDeviceMutation, ForgetDeviceMutationVariables>(ForgetDeviceDocument),
    ...options
  }
    )};

useForgetDeviceMutation.getKey = () => ['ForgetDevice'];
