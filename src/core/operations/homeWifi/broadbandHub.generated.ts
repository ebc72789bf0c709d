/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type BroadbandHubQueryVariables = Exact<{ [key: string]: never; }>;


export type BroadbandHubQuery = { broadband: { wirelessInternetHub: { name: string | null, status: Types.BroadbandConnectionStatus | null, macAddress: string | null, hasPreviouslyConnected: boolean | null, devices: Array<{ reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null }> | null, wirelessExtenders: Array<{ name: string | null, reference: string, hasPreviouslyConnected: boolean | null, devices: Array<{ reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null }> | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null, hardwareDetails: { serialNumber: string | null, firmwareVersion: string | null } | null, connectionPoint: { type: Types.BroadbandWirelessExtenderConnectionPointType | null, extender: { name: string | null } | null } | null }> | null, hardwareDetails: { serialNumber: string | null, vendor: string | null, modelName: string | null, hardwareVersion: string | null, firmwareVersion: string | null } | null } | null } | null };

export type BroadbandHubWithWifiAmpleQueryVariables = Exact<{ [key: string]: never; }>;


export type BroadbandHubWithWifiAmpleQuery = { broadband: { wirelessInternetHub: { name: string | null, status: Types.BroadbandConnectionStatus | null, macAddress: string | null, hasPreviouslyConnected: boolean | null, devices: Array<{ isPrioritisableType: boolean | null, reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, group: { reference: string, name: string | null, isInternetActive: boolean | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, icon: { reference: Types.BroadbandIconType } | null, schedules: Array<{ reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } }> | null } | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, prioritisation: { startedAt: string | null, endsAt: string | null } | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null }> | null, deviceGroups: Array<{ reference: string, name: string | null, isInternetActive: boolean | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, icon: { reference: Types.BroadbandIconType } | null, schedules: Array<{ reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } }> | null }> | null, wirelessExtenders: Array<{ name: string | null, reference: string, hasPreviouslyConnected: boolean | null, devices: Array<{ isPrioritisableType: boolean | null, reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, group: { reference: string, name: string | null, isInternetActive: boolean | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, icon: { reference: Types.BroadbandIconType } | null, schedules: Array<{ reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } }> | null } | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, prioritisation: { startedAt: string | null, endsAt: string | null } | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null }> | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null, hardwareDetails: { serialNumber: string | null, firmwareVersion: string | null } | null, connectionPoint: { type: Types.BroadbandWirelessExtenderConnectionPointType | null, extender: { name: string | null } | null } | null }> | null, hardwareDetails: { serialNumber: string | null, vendor: string | null, modelName: string | null, hardwareVersion: string | null, firmwareVersion: string | null } | null } | null } | null };

export type HubFactsFragment = { name: string | null, status: Types.BroadbandConnectionStatus | null, macAddress: string | null, hasPreviouslyConnected: boolean | null, hardwareDetails: { serialNumber: string | null, vendor: string | null, modelName: string | null, hardwareVersion: string | null, firmwareVersion: string | null } | null };

export type ExtenderFactsFragment = { name: string | null, reference: string, hasPreviouslyConnected: boolean | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null, hardwareDetails: { serialNumber: string | null, firmwareVersion: string | null } | null, connectionPoint: { type: Types.BroadbandWirelessExtenderConnectionPointType | null, extender: { name: string | null } | null } | null };

export type DeviceFragment = { reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null };

export type WifiAmpleDeviceFragment = { isPrioritisableType: boolean | null, reference: string, name: string | null, brand: string | null, model: string | null, operatingSystem: string | null, isInternetActive: boolean | null, type: Types.BroadbandDeviceType | null, group: { reference: string, name: string | null, isInternetActive: boolean | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, icon: { reference: Types.BroadbandIconType } | null, schedules: Array<{ reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } }> | null } | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, prioritisation: { startedAt: string | null, endsAt: string | null } | null, connection: { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null } | null };

export type DeviceGroupFragment = { reference: string, name: string | null, isInternetActive: boolean | null, pause: { type: Types.BroadbandPauseType | null, end: string | null } | null, icon: { reference: Types.BroadbandIconType } | null, schedules: Array<{ reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } }> | null };

export type DeviceGroupScheduleFragment = { reference: string, name: string, days: Array<Types.Day>, isActive: boolean | null, icon: { reference: Types.BroadbandIconType } | null, timeOfDayPeriod: { start: { hour: number, minute: number }, end: { hour: number, minute: number } } };

export type PauseTypeFragment = { type: Types.BroadbandPauseType | null, end: string | null };

export type DeviceConnectionFragment = { ipAddress: string | null, status: Types.BroadbandConnectionStatus | null, lastConnected: string | null, macAddress: string | null, hostname: string | null, connectionType: Types.LanConnectionType | null };


export const HubFactsFragmentDoc = `
    fragment HubFacts on BroadbandWirelessInternetHub {
  name
  hardwareDetails {
    serialNumber
    vendor
    modelName
    hardwareVersion
    firmwareVersion
  }
  status
  macAddress
  hasPreviouslyConnected
}
    `;
export const DeviceConnectionFragmentDoc = `
    fragment DeviceConnection on BroadbandLANDetails {
  ipAddress
  status
  lastConnected
  macAddress
  hostname
  connectionType
}
    `;
export const ExtenderFactsFragmentDoc = `
    fragment ExtenderFacts on BroadbandWirelessExtender {
  name
  reference
  connection {
    ...DeviceConnection
  }
  hardwareDetails {
    serialNumber
    firmwareVersion
  }
  connectionPoint {
    type
    extender {
      name
    }
  }
  hasPreviouslyConnected
}
    `;
export const DeviceFragmentDoc = `
    fragment Device on BroadbandDevice {
  reference
  name
  brand
  model
  operatingSystem
  connection {
    ...DeviceConnection
  }
  isInternetActive
  type
}
    `;
export const PauseTypeFragmentDoc = `
    fragment PauseType on BroadbandPause {
  type
  end
}
    `;
export const DeviceGroupScheduleFragmentDoc = `
    fragment DeviceGroupSchedule on BroadbandDowntimeSchedule {
  reference
  name
  days
  icon {
    reference
  }
  timeOfDayPeriod {
    start {
      hour
      minute
    }
    end {
      hour
      minute
    }
  }
  isActive
}
    `;
export const DeviceGroupFragmentDoc = `
    fragment DeviceGroup on BroadbandDeviceGroup {
  reference
  name
  pause {
    ...PauseType
  }
  icon {
    reference
  }
  isInternetActive
  schedules {
    ...DeviceGroupSchedule
  }
}
    `;
export const WifiAmpleDeviceFragmentDoc = `
    fragment WifiAmpleDevice on BroadbandDevice {
  ...Device
  group {
    ...DeviceGroup
  }
  pause {
    ...PauseType
  }
  prioritisation {
    startedAt
    endsAt
  }
  isPrioritisableType
}
    `;
export const BroadbandHubDocument = `
    query BroadbandHub {
  broadband {
    wirelessInternetHub {
      ...HubFacts
      devices {
        ...Device
      }
      wirelessExtenders {
        ...ExtenderFacts
        devices {
          ...Device
        }
      }
    }
  }
}
    ${HubFactsFragmentDoc}
${DeviceFragmentDoc}
${DeviceConnectionFragmentDoc}
${ExtenderFactsFragmentDoc}`;

export const useBroadbandHubQuery = <
      TData = BroadbandHubQuery,
      TError = unknown
    >(
      variables?: BroadbandHubQueryVariables,
      options?: Omit<UseQueryOptions<BroadbandHubQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<BroadbandHubQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<BroadbandHubQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['BroadbandHub'] : ['BroadbandHub', variables],
    queryFn: useCorvRequest<BroadbandHubQuery, BroadbandHubQueryVariables>(BroadbandHubDocument).bind(null, variables),
    ...options
  }
    )};

useBroadbandHubQuery.document = BroadbandHubDocument;

useBroadbandHubQuery.getKey = (variables?: BroadbandHubQueryVariables) => variables === undefined ? ['BroadbandHub'] : ['BroadbandHub', variables];

export const BroadbandHubWithWifiAmpleDocument = `
    query BroadbandHubWithWifiAmple {
  broadband {
    wirelessInternetHub {
      ...HubFacts
      devices {
        ...WifiAmpleDevice
      }
      deviceGroups {
        ...DeviceGroup
      }
      wirelessExtenders {
        ...ExtenderFacts
        devices {
          ...WifiAmpleDevice
        }
      }
    }
  }
}
    ${HubFactsFragmentDoc}
${WifiAmpleDeviceFragmentDoc}
${DeviceFragmentDoc}
${DeviceConnectionFragmentDoc}
${DeviceGroupFragmentDoc}
${PauseTypeFragmentDoc}
${DeviceGroupScheduleFragmentDoc}
${ExtenderFactsFragmentDoc}`;

export const useBroadbandHubWithWifiAmpleQuery = <
      TData = BroadbandHubWithWifiAmpleQuery,
      TError = unknown
    >(
      variables?: BroadbandHubWithWifiAmpleQueryVariables,
      options?: Omit<UseQueryOptions<BroadbandHubWithWifiAmpleQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<BroadbandHubWithWifiAmpleQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<BroadbandHubWithWifiAmpleQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['BroadbandHubWithWifiAmple'] : ['BroadbandHubWithWifiAmple', variables],
    queryFn: useCorvRequest<BroadbandHubWithWifiAmpleQuery, BroadbandHubWithWifiAmpleQueryVariables>(BroadbandHubWithWifiAmpleDocument).bind(null, variables),
    ...options
  }
    )};

useBroadbandHubWithWifiAmpleQuery.document = BroadbandHubWithWifiAmpleDocument;

useBroadbandHubWithWifiAmpleQuery.getKey = (variables?: BroadbandHubWithWifiAmpleQueryVariables) => variables === undefined ? ['BroadbandHubWithWifiAmple'] : ['BroadbandHubWithWifiAmple', variables];
