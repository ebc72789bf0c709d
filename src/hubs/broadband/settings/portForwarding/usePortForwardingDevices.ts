import { useCorvRequest } from 'core/gateway/request';
import {
  type PortForwardingRulesQuery,
  type PortForwardingRulesQueryVariables,
  usePortForwardingRulesQuery,
} from 'core/operations/homeWifi/portForwardingRules.generated';
import { Devices } from '../../network/model';

function selectPortForwardingDevices({ broadband }: PortForwardingRulesQuery) {
  const hub = broadband?.wirelessInternetHub;
  const places = [hub, ...(hub?.wirelessExtenders ?? [])];
  return new Devices(places.flatMap((place) => place?.devices ?? []));
}

/**
 * Returns the devices of the hub and its pods. The platform applies the filter only to devices that
 * are connected directly to the hub.
 */
export const usePortForwardingDevices = (
  filter: { hasPortForwardingRules: boolean },
  options?: { refetchOnMount: 'always' },
) => usePortForwardingRulesQuery(filter, { ...options, select: selectPortForwardingDevices });

/**
 * For `useNetworkChange`: fetches all devices that have rules. With `false`, the platform might leave
 * them out, and the change would then delete their rules.
 */
export function useFetchDevices() {
  const fetch = useCorvRequest<PortForwardingRulesQuery, PortForwardingRulesQueryVariables>(
    usePortForwardingRulesQuery.document,
  );
  return async () => selectPortForwardingDevices(await fetch({ hasPortForwardingRules: true }));
}
