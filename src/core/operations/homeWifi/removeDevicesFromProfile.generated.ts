/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type RemoveDevicesFromProfileMutationVariables = Exact<{
  reference: string;
  deviceReferences?: Array<string> | string | null | undefined;
}>;


export type RemoveDevicesFromProfileMutation = { broadband: { wirelessInternetHub: { deviceGroups: { removeDevices: { reference: string } | null } | null } | null } | null };



export const RemoveDevicesFromProfileDocument = `
    mutation RemoveDevicesFromProfile($reference: String!, $deviceReferences: [String!]) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        removeDevices(reference: $reference, deviceReferences: $deviceReferences) {
          reference
        }
      }
    }
  }
}
    `;

export const useRemoveDevicesFromProfileMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<RemoveDevicesFromProfileMutation, TError, RemoveDevicesFromProfileMutationVariables, TContext>) => {
    
    return useMutation<RemoveDevicesFromProfileMutation, TError, RemoveDevicesFromProfileMutationVariables, TContext>(
      {
    mutationKey: ['RemoveDevicesFromProfile'],
    mutationFn: useCorvRequest<RemoveDevicesFromProfileMutation, RemoveDevicesFromProfileMutationVariables>(RemoveDevicesFromProfileDocument),
    ...options
  }
    )};

useRemoveDevicesFromProfileMutation.getKey = () => ['RemoveDevicesFromProfile'];
