import { failures } from 'config/copy/homeWifi/errors';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useEditWiFiSsidPasswordMutation } from 'core/operations/homeWifi/editWiFiSsidPassword.generated';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { type FormEdit, mergeEdit, steps, useNetworkChange } from '../../../network/changes';
import { cacheSaved, rewriteConfigurations, useConfigurationChange } from '../../configurations';
import { type Credentials, useWifiCredentials } from '../useWifiCredentials';

const texts = wifiSettings.manageWifi;

/** Saves the same name and password for every band. */
export function useSaveWifi() {
  const dispatch = useAppDispatch();
  const { data: stored } = useWifiCredentials();

  const edit = useNetworkChange({
    ...useConfigurationChange(),
    failure: failures.setWifi,
    alert: texts.alert.error,
    send: useEditWiFiSsidPasswordMutation().mutateAsync,
    apply(latest, change: FormEdit<Credentials>) {
      const { ssid = '', password = '' } = latest[0] ?? {};
      const credentials = mergeEdit({ ssid, password }, change);
      return { newConfig: rewriteConfigurations(latest, () => credentials) };
    },
    onSuccess: [
      cacheSaved,
      () =>
        dispatch(
          actions.setUserInteraction({ key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS }),
        ),
      steps.trackSuccess(sections.changeWifiSettings),
      steps.toast(texts.successToastMessage),
      steps.goBack,
    ],
  });

  const save = (chosen: Credentials) =>
    edit.mutate({
      loaded: { ssid: stored?.ssid ?? '', password: stored?.password ?? '' },
      chosen,
    });
  return { ...edit, save };
}
