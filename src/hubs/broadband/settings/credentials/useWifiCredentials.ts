import {
  useWirelessConfigurationsQuery,
  type WirelessConfigurationsQuery,
} from 'core/operations/homeWifi/wirelessConfigurations.generated';

export type Credentials = { ssid: string; password: string };

/** The first band speaks for the whole network. */
export function selectWifiCredentials(answer?: WirelessConfigurationsQuery | null) {
  const hub = answer?.broadband?.wirelessInternetHub;
  const first = hub?.wirelessConfigurations?.[0];
  return { ssid: first?.ssid, password: first?.password, hub };
}

/**
 * The network's name and password. All screens share the one answer, which is never stored. Each
 * screen asks again when it opens: a password that another phone has just replaced lets nobody in.
 */
export const useWifiCredentials = () =>
  useWirelessConfigurationsQuery({}, { select: selectWifiCredentials, refetchOnMount: 'always' });
