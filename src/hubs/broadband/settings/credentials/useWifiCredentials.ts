import {
  useWirelessConfigurationsQuery,
  type WirelessConfigurationsQuery,
} from 'core/operations/homeWifi/wirelessConfigurations.generated';

export type Credentials = { ssid: string; password: string };

/** Returns the name and password of the first band, which stand for the whole network. */
export function selectWifiCredentials(response?: WirelessConfigurationsQuery | null) {
  const hub = response?.broadband?.wirelessInternetHub;
  const first = hub?.wirelessConfigurations?.[0];
  return { ssid: first?.ssid, password: first?.password, hub };
}

/**
 * Returns the network's name and password. All screens share the cached response, which is never
 * written to storage. Each screen refetches when it opens, because another phone may have changed
 * the password.
 */
export const useWifiCredentials = () =>
  useWirelessConfigurationsQuery({}, { select: selectWifiCredentials, refetchOnMount: 'always' });
