/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DeleteDownTimeScheduleMutationVariables = Exact<{
  references: Array<string> | string;
}>;


export type DeleteDownTimeScheduleMutation = { broadband: { wirelessInternetHub: { deviceGroups: { schedules: { delete: boolean | null } | null } | null } | null } | null };



export const DeleteDownTimeScheduleDocument = `
    mutation DeleteDownTimeSchedule($references: [String!]!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        schedules {
          delete(references: $references)
        }
      }
    }
  }
}
    `;

export const useDeleteDownTimeScheduleMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<DeleteDownTimeScheduleMutation, TError, DeleteDownTimeScheduleMutationVariables, TContext>) => {
    
    return useMutation<DeleteDownTimeScheduleMutation, TError, DeleteDownTimeScheduleMutationVariables, TContext>(
      {
    mutationKey: ['DeleteDownTimeSchedule'],
    mutationFn: useCorvRequest<DeleteDownTimeScheduleMutation, DeleteDownTimeScheduleMutationVariables>(DeleteDownTimeScheduleDocument),
    ...options
  }
    )};

useDeleteDownTimeScheduleMutation.getKey = () => ['DeleteDownTimeSchedule'];
