/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DeleteDeviceGroupsMutationVariables = Exact<{
  references?: Array<string> | string | null | undefined;
}>;


export type DeleteDeviceGroupsMutation = { broadband: { wirelessInternetHub: { deviceGroups: { delete: Array<{ name: string | null, reference: string }> | null } | null } | null } | null };



export const DeleteDeviceGroupsDocument = `
    mutation deleteDeviceGroups($references: [String!]) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        delete(references: $references) {
          name
          reference
        }
      }
    }
  }
}
    `;

export const useDeleteDeviceGroupsMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<DeleteDeviceGroupsMutation, TError, DeleteDeviceGroupsMutationVariables, TContext>) => {
    
    return useMutation<DeleteDeviceGroupsMutation, TError, DeleteDeviceGroupsMutationVariables, TContext>(
      {
    mutationKey: ['deleteDeviceGroups'],
    mutationFn: useCorvRequest<DeleteDeviceGroupsMutation, DeleteDeviceGroupsMutationVariables>(DeleteDeviceGroupsDocument),
    ...options
  }
    )};

useDeleteDeviceGroupsMutation.getKey = () => ['deleteDeviceGroups'];
