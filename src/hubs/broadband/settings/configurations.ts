import type { BroadbandWirelessConfigurationInput as Configuration } from 'core/gateway/schema';
import type { EditWiFiSsidPasswordMutation } from 'core/operations/homeWifi/editWiFiSsidPassword.generated';
import {
  useWirelessConfigurationsQuery,
  type WirelessConfigurationsQuery,
} from 'core/operations/homeWifi/wirelessConfigurations.generated';
import type { steps } from '../network/changes';
import { useFetch } from '../network/changes/useFetch';

type Switch = 'isEnabled' | 'isBroadcastingEnabled';
type Received = Omit<Configuration, Switch> & Partial<Record<Switch, boolean | null>>;
type Change = Partial<Pick<Configuration, 'ssid' | 'password' | 'securityLevel'>>;

const configurationsKey = useWirelessConfigurationsQuery.getKey({});

type Sent = { newConfig: Configuration | readonly Configuration[] };

/** True if every band has the settings that were sent. */
const hasConfigurations = (current: readonly Received[], { newConfig }: Sent) =>
  [newConfig].flat().every((sent) => {
    const band = current.find((candidate) => candidate.band === sent.band);
    return (['ssid', 'password', 'securityLevel'] as const).every(
      (field) => band?.[field] === sent[field],
    );
  });

/** Returns what all changes to the Wi-Fi settings pass to `useNetworkChange`. */
export function useConfigurationChange() {
  const fetch = useFetch<WirelessConfigurationsQuery>(useWirelessConfigurationsQuery);
  return {
    name: 'Wi-Fi settings',
    restartsHub: true,
    async fetch() {
      const configurations = (await fetch()).broadband?.wirelessInternetHub?.wirelessConfigurations;
      if (!configurations?.length) throw new Error('The hub sent no Wi-Fi configurations');
      return configurations;
    },
    isMade: hasConfigurations,
  };
}

/**
 * Applies a change to the configurations of all bands. The hub accepts only a complete list: every
 * band, in the original order, with exactly these six fields.
 */
export const rewriteConfigurations = (
  configurations: readonly Received[],
  changeFor: (band: Configuration['band']) => Change,
): Configuration[] =>
  configurations.map(({ band, securityLevel, ssid, password, ...switches }) => ({
    band,
    securityLevel,
    ssid,
    password,
    isBroadcastingEnabled: switches.isBroadcastingEnabled ?? true,
    isEnabled: switches.isEnabled ?? true,
    ...changeFor(band),
  }));

/**
 * Caches the response to a change, so that screens show the change even if the hub goes offline. If
 * the response was lost, the settings have been fetched and cached since.
 */
export const cacheSaved: steps.Step<{ data?: EditWiFiSsidPasswordMutation }> = async ({
  data,
  queryClient,
}) => {
  const saved = data?.broadband?.wirelessInternetHub?.wirelessConfigurations?.edit;
  if (!saved) return;
  // A fetch that started before the change would restore the old settings.
  await queryClient.cancelQueries({ queryKey: configurationsKey });
  queryClient.setQueryData<WirelessConfigurationsQuery>(configurationsKey, {
    broadband: { wirelessInternetHub: { wirelessConfigurations: saved } },
  });
};
