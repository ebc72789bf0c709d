/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type CreateDeviceGroupMutationVariables = Exact<{
  icon: string;
  name: string;
  deviceReferences?: Array<string> | string | null | undefined;
}>;


export type CreateDeviceGroupMutation = { broadband: { wirelessInternetHub: { createDeviceGroup: { reference: string, name: string | null, icon: { reference: Types.BroadbandIconType } | null } | null } | null } | null };



export const CreateDeviceGroupDocument = `
    mutation createDeviceGroup($icon: String!, $name: String!, $deviceReferences: [String!]) {
  broadband {
    wirelessInternetHub {
      createDeviceGroup(icon: $icon, name: $name, deviceReferences: $deviceReferences) {
        reference
        name
        icon {
          reference
        }
      }
    }
  }
}
    `;

export const useCreateDeviceGroupMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<CreateDeviceGroupMutation, TError, CreateDeviceGroupMutationVariables, TContext>) => {
    
    return useMutation<CreateDeviceGroupMutation, TError, CreateDeviceGroupMutationVariables, TContext>(
      {
    mutationKey: ['createDeviceGroup'],
    mutationFn: useCorvRequest<CreateDeviceGroupMutation, CreateDeviceGroupMutationVariables>(CreateDeviceGroupDocument),
    ...options
  }
    )};

useCreateDeviceGroupMutation.getKey = () => ['createDeviceGroup'];
