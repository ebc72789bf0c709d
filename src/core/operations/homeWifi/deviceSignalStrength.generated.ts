/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type DeviceSignalStrengthQueryVariables = Exact<{
  deviceMacAddress: string;
}>;


export type DeviceSignalStrengthQuery = { broadband: { wirelessInternetHub: { devices: Array<{ name: string | null, reference: string, signalStrength: { isSignalWeak: boolean | null } | null }> | null } | null } | null };

export type DeviceDetailsFragment = { name: string | null, reference: string, signalStrength: { isSignalWeak: boolean | null } | null };


export const DeviceDetailsFragmentDoc = `
    fragment DeviceDetails on BroadbandDevice {
  name
  reference
  signalStrength {
    isSignalWeak
  }
}
    `;
export const DeviceSignalStrengthDocument = `
    query DeviceSignalStrength($deviceMacAddress: String!) {
  broadband {
    wirelessInternetHub {
      devices(filterByReferences: [$deviceMacAddress]) {
        ...DeviceDetails
      }
    }
  }
}
    ${DeviceDetailsFragmentDoc}`;

export const useDeviceSignalStrengthQuery = <
      TData = DeviceSignalStrengthQuery,
      TError = unknown
    >(
      variables: DeviceSignalStrengthQueryVariables,
      options?: Omit<UseQueryOptions<DeviceSignalStrengthQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<DeviceSignalStrengthQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<DeviceSignalStrengthQuery, TError, TData>(
      {
    queryKey: ['DeviceSignalStrength', variables],
    queryFn: useCorvRequest<DeviceSignalStrengthQuery, DeviceSignalStrengthQueryVariables>(DeviceSignalStrengthDocument).bind(null, variables),
    ...options
  }
    )};

useDeviceSignalStrengthQuery.document = DeviceSignalStrengthDocument;

useDeviceSignalStrengthQuery.getKey = (variables: DeviceSignalStrengthQueryVariables) => ['DeviceSignalStrength', variables];
