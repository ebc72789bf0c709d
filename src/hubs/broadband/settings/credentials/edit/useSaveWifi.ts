import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useEditWiFiSsidPasswordMutation } from 'core/operations/homeWifi/editWiFiSsidPassword.generated';
import type { WirelessConfigurationsQuery } from 'core/operations/homeWifi/wirelessConfigurations.generated';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { steps, useNetworkChange } from '../../../network/changes';
import { rewriteConfigurations } from '../../rewriteConfigurations';
import {
  type Credentials,
  useWifiCredentials,
  wirelessConfigurationsKey,
} from '../useWifiCredentials';

const texts = wifiSettings.manageWifi;

/** Gives every band the same name and password. */
export function useSaveWifi() {
  const dispatch = useAppDispatch();
  const { data: stored, refetch } = useWifiCredentials();

  function handleFailure() {
    // The change itself can cut the phone off: only the hub knows whether it went through.
    refetch();
    const { title, body, cancelButtonTitle } = texts.alert.error;
    showAlert(title, body, [{ text: cancelButtonTitle, style: 'cancel', onPress: edit.reset }]);
  }

  const edit = useNetworkChange(useEditWiFiSsidPasswordMutation, {
    onSuccess: [
      ({ data, queryClient }) => {
        const saved = data.broadband?.wirelessInternetHub?.wirelessConfigurations?.edit;
        if (!saved) return refetch();
        return queryClient.setQueryData<WirelessConfigurationsQuery>(wirelessConfigurationsKey, {
          broadband: { wirelessInternetHub: { wirelessConfigurations: saved } },
        });
      },
      () =>
        dispatch(
          actions.setUserInteraction({ key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS }),
        ),
      steps.trackSuccess(sections.changeWifiSettings),
      steps.toast(texts.successToastMessage),
      steps.goBack,
    ],
    alert: handleFailure,
  });

  function save(credentials: Credentials) {
    const configurations = stored?.hub?.wirelessConfigurations;
    if (!configurations?.length) return handleFailure();
    edit.mutate({ newConfig: rewriteConfigurations(configurations, () => credentials) });
  }

  return { save, isSaving: edit.isPending };
}
