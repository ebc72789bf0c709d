import { failures } from 'config/copy/homeWifi/errors';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { WirelessBand } from 'core/gateway/schema';
import { useUpdateSecurityLevelMutation } from 'core/operations/homeWifi/updateSecurityLevel.generated';
import { screens, sections } from 'helpers/analyticsKeys';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../network/changes';
import { cacheSaved, rewriteConfigurations, useConfigurationChange } from '../configurations';
import { useWifiCredentials } from '../credentials/useWifiCredentials';
import { type SecurityChoice, securityChoices } from './securityLevels';

/** Returns the selected level. The selection resets whenever the network's own level changes. */
export function useSecurityLevel() {
  const { trackPress } = useAnalytics();
  const { data, isPending, error, refetch } = useWifiCredentials();
  const configurations = data?.hub?.wirelessConfigurations ?? [];
  const level = configurations.find(({ band }) => band === WirelessBand.Ghz_2_4)?.securityLevel;
  const current = securityChoices.find(({ value }) => value === level);
  const [selected, select] = useState(current);

  const follow = useEffectEvent((choice: SecurityChoice) => {
    select(choice);
    trackPress(`${screens.wifiSecurityLevel}-${choice.text}`);
  });
  useEffect(() => {
    if (current) follow(current);
  }, [current]);

  const update = useNetworkChange({
    ...useConfigurationChange(),
    failure: failures.setSecurityLevel,
    send: useUpdateSecurityLevelMutation().mutateAsync,
    apply: (latest, securityLevel: SecurityChoice['value']) => ({
      // The 6 GHz band supports only WPA3.
      newConfig: rewriteConfigurations(latest, (band) =>
        band === WirelessBand.Ghz_6 ? {} : { securityLevel },
      ),
    }),
    onSuccess: [
      steps.trackSuccess(sections.updateWifiSecurityLevel),
      cacheSaved,
      steps.toast(wifiSettings.security.successToastMessage),
    ],
    onError: [steps.trackError(sections.updateWifiSecurityLevel)],
  });

  function save({ value }: SecurityChoice) {
    update.mutate(value);
    trackPress(screens.wifiSecurityLevel, value);
  }

  const isLoaded = configurations.length > 0;
  return {
    frame: {
      isLoading: isPending,
      isError: !isPending && !isLoaded,
      error,
      retry: () => refetch(),
      onRefreshPull: () => refetch(),
    },
    selected,
    select,
    /** Also true while the network has a level that is no longer offered. */
    isChanged: isLoaded && (!selected || selected !== current),
    save,
    isPending: update.isPending,
    error: update.error,
  };
}
