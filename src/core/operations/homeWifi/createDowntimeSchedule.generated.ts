/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type CreateDowntimeScheduleMutationVariables = Exact<{
  reference: string;
  schedules: Array<Types.BroadbandDowntimeScheduleInput> | Types.BroadbandDowntimeScheduleInput;
}>;


export type CreateDowntimeScheduleMutation = { broadband: { wirelessInternetHub: { deviceGroups: { createSchedule: Array<{ name: string, reference: string, days: Array<Types.Day>, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number, second: number | null }, end: { hour: number, minute: number, second: number | null } } }> | null } | null } | null } | null };



export const CreateDowntimeScheduleDocument = `
    mutation createDowntimeSchedule($reference: String!, $schedules: [BroadbandDowntimeScheduleInput!]!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        createSchedule(reference: $reference, schedules: $schedules) {
          name
          reference
          icon {
            reference
          }
          timeOfDayPeriod {
            start {
              hour
              minute
              second
            }
            end {
              hour
              minute
              second
            }
          }
          days
        }
      }
    }
  }
}
    `;

export const useCreateDowntimeScheduleMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<CreateDowntimeScheduleMutation, TError, CreateDowntimeScheduleMutationVariables, TContext>) => {
    
    return useMutation<CreateDowntimeScheduleMutation, TError, CreateDowntimeScheduleMutationVariables, TContext>(
      {
    mutationKey: ['createDowntimeSchedule'],
    mutationFn: useCorvRequest<CreateDowntimeScheduleMutation, CreateDowntimeScheduleMutationVariables>(CreateDowntimeScheduleDocument),
    ...options
  }
    )};

useCreateDowntimeScheduleMutation.getKey = () => ['createDowntimeSchedule'];
