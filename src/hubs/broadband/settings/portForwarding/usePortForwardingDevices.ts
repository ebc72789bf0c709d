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

/** The devices of the hub and of its pods. The platform filters only those of the hub. */
export const usePortForwardingDevices = (filter: { hasPortForwardingRules: boolean }) =>
  usePortForwardingRulesQuery(filter, { select: selectPortForwardingDevices });

/** For `useFreshChange`: all devices, with the rules that they have now. */
export function useFetchDevices() {
  const fetch = useCorvRequest<PortForwardingRulesQuery, PortForwardingRulesQueryVariables>(
    usePortForwardingRulesQuery.document,
  );
  return async () => selectPortForwardingDevices(await fetch({ hasPortForwardingRules: false }));
}
