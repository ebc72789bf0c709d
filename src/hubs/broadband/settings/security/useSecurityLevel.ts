import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { WirelessBand } from 'core/gateway/schema';
import { useUpdateSecurityLevelMutation } from 'core/operations/homeWifi/updateSecurityLevel.generated';
import { screens, sections } from 'helpers/analyticsKeys';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../network/changes';
import { useWifiCredentials, wirelessConfigurationsKey } from '../credentials/useWifiCredentials';
import { rewriteConfigurations } from '../rewriteConfigurations';
import { type SecurityChoice, securityChoices } from './securityLevels';

/** The level that is being chosen, which follows the network's own whenever that changes. */
export function useSecurityLevel() {
  const { trackPress } = useAnalytics();
  const { data, isPending, refetch } = useWifiCredentials();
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

  const update = useNetworkChange(useUpdateSecurityLevelMutation, {
    onSuccess: [
      steps.trackSuccess(sections.updateWifiSecurityLevel),
      steps.refetch(wirelessConfigurationsKey),
      steps.toast(wifiSettings.security.successToastMessage),
    ],
    onError: [steps.trackError(sections.updateWifiSecurityLevel)],
  });

  function save({ value }: SecurityChoice) {
    // The 6 GHz band knows only WPA3.
    const newConfig = rewriteConfigurations(configurations, (band) =>
      band === WirelessBand.Ghz_6 ? {} : { securityLevel: value },
    );
    update.mutate({ newConfig });
    trackPress(screens.wifiSecurityLevel, value);
  }

  const isLoaded = configurations.length > 0;
  return {
    frame: {
      isLoading: isPending,
      isError: !isPending && !isLoaded,
      retry: () => refetch(),
      onRefreshPull: () => refetch(),
    },
    selected,
    select,
    /** Also while the network is on a level that is no longer offered. */
    isChanged: isLoaded && (!selected || selected !== current),
    save,
    isSaving: update.isPending,
  };
}
