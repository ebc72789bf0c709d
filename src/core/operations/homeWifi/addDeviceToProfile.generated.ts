/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type AddDeviceToProfileMutationVariables = Exact<{
  reference: string;
  deviceReferences?: Array<string> | string | null | undefined;
}>;


export type AddDeviceToProfileMutation = { broadband: { wirelessInternetHub: { deviceGroups: { addDevices: { reference: string } | null } | null } | null } | null };



export const AddDeviceToProfileDocument = `
    mutation AddDeviceToProfile($reference: String!, $deviceReferences: [String!]) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        addDevices(reference: $reference, deviceReferences: $deviceReferences) {
          reference
        }
      }
    }
  }
}
    `;

export const useAddDeviceToProfileMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<AddDeviceToProfileMutation, TError, AddDeviceToProfileMutationVariables, TContext>) => {
    
    return useMutation<AddDeviceToProfileMutation, TError, AddDeviceToProfileMutationVariables, TContext>(
      {
    mutationKey: ['AddDeviceToProfile'],
    mutationFn: useCorvRequest<AddDeviceToProfileMutation, AddDeviceToProfileMutationVariables>(AddDeviceToProfileDocument),
    ...options
  }
    )};

useAddDeviceToProfileMutation.getKey = () => ['AddDeviceToProfile'];
