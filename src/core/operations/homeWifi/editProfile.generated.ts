/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type EditProfileMutationVariables = Exact<{
  editProfileInput: Types.BroadbandDeviceGroupInput;
}>;


export type EditProfileMutation = { broadband: { wirelessInternetHub: { deviceGroups: { edit: { reference: string } | null } | null } | null } | null };



export const EditProfileDocument = `
    mutation EditProfile($editProfileInput: BroadbandDeviceGroupInput!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        edit(updatedGroup: $editProfileInput) {
          reference
        }
      }
    }
  }
}
    `;

export const useEditProfileMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<EditProfileMutation, TError, EditProfileMutationVariables, TContext>) => {
    
    return useMutation<EditProfileMutation, TError, EditProfileMutationVariables, TContext>(
      {
    mutationKey: ['EditProfile'],
    mutationFn: useCorvRequest<EditProfileMutation, EditProfileMutationVariables>(EditProfileDocument),
    ...options
  }
    )};

useEditProfileMutation.getKey = () => ['EditProfile'];
