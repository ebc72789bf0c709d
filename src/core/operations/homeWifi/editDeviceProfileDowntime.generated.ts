/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type EditDeviceProfileDowntimeMutationVariables = Exact<{
  reference: string;
  groupReference: string;
  newSchedule: Types.BroadbandDowntimeScheduleInput;
}>;


export type EditDeviceProfileDowntimeMutation = { broadband: { wirelessInternetHub: { deviceGroups: { schedules: { edit: { name: string, days: Array<Types.Day>, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number, second: number | null }, end: { hour: number, minute: number, second: number | null } } } | null } | null } | null } | null } | null };



export const EditDeviceProfileDowntimeDocument = `
    mutation EditDeviceProfileDowntime($reference: String!, $groupReference: String!, $newSchedule: BroadbandDowntimeScheduleInput!) {
  broadband {
    wirelessInternetHub {
      deviceGroups {
        schedules {
          edit(
            scheduleReference: $reference
            groupReference: $groupReference
            newSchedule: $newSchedule
          ) {
            name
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
}
    `;

export const useEditDeviceProfileDowntimeMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<EditDeviceProfileDowntimeMutation, TError, EditDeviceProfileDowntimeMutationVariables, TContext>) => {
    
    return useMutation<EditDeviceProfileDowntimeMutation, TError, EditDeviceProfileDowntimeMutationVariables, TContext>(
      {
    mutationKey: ['EditDeviceProfileDowntime'],
    mutationFn: useCorvRequest<EditDeviceProfileDowntimeMutation, EditDeviceProfileDowntimeMutationVariables>(EditDeviceProfileDowntimeDocument),
    ...options
  }
    )};

useEditDeviceProfileDowntimeMutation.getKey = () => ['EditDeviceProfileDowntime'];
