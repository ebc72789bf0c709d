/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DeviceRenameMutationVariables = Exact<{
  reference: string;
  name: string;
}>;


export type DeviceRenameMutation = { broadband: { wirelessInternetHub: { devices: { rename: { name: string | null } | null } | null } | null } | null };



export const DeviceRenameDocument = `
    mutation DeviceRename($reference: String!, $name: String!) {
  broadband {
    wirelessInternetHub {
      devices {
        rename(reference: $reference, name: $name) {
          name
        }
      }
    }
  }
}
    `;

export const useDeviceRenameMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<DeviceRenameMutation, TError, DeviceRenameMutationVariables, TContext>) => {
    
    return useMutation<DeviceRenameMutation, TError, DeviceRenameMutationVariables, TContext>(
      {
    mutationKey: ['DeviceRename'],
    mutationFn: useCorvRequest<DeviceRenameMutation, DeviceRenameMutationVariables>(DeviceRenameDocument),
    ...options
  }
    )};

useDeviceRenameMutation.getKey = () => ['DeviceRename'];
