/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type PodRenameMutationVariables = Exact<{
  reference: string;
  name: string;
}>;


export type PodRenameMutation = { broadband: { wirelessInternetHub: { wirelessExtenders: { rename: { reference: string, name: string | null, hardwareDetails: { vendor: string | null } | null, connection: { status: Types.BroadbandConnectionStatus | null } | null, connectionPoint: { extender: { name: string | null } | null } | null, devices: Array<{ name: string | null }> | null } | null } | null } | null } | null };



export const PodRenameDocument = `
    mutation PodRename($reference: String!, $name: String!) {
  broadband {
    wirelessInternetHub {
      wirelessExtenders {
        rename(reference: $reference, name: $name) {
          reference
          name
          hardwareDetails {
            vendor
          }
          connection {
            status
          }
          connectionPoint {
            extender {
              name
            }
          }
          devices {
            name
          }
        }
      }
    }
  }
}
    `;

export const usePodRenameMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<PodRenameMutation, TError, PodRenameMutationVariables, TContext>) => {
    
    return useMutation<PodRenameMutation, TError, PodRenameMutationVariables, TContext>(
      {
    mutationKey: ['PodRename'],
    mutationFn: useCorvRequest<PodRenameMutation, PodRenameMutationVariables>(PodRenameDocument),
    ...options
  }
    )};

usePodRenameMutation.getKey = () => ['PodRename'];
