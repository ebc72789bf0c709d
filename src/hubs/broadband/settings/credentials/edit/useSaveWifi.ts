import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useEditWiFiSsidPasswordMutation } from 'core/operations/homeWifi/editWiFiSsidPassword.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { steps, useFreshChange } from '../../../network/changes';
import { cacheSaved, rewriteConfigurations, useFetchConfigurations } from '../../configurations';
import { type Credentials, useWifiCredentials } from '../useWifiCredentials';

const texts = wifiSettings.manageWifi;

/** Saves the same name and password for every band. */
export function useSaveWifi() {
  const dispatch = useAppDispatch();
  const { data: stored, refetch } = useWifiCredentials();

  const offerHelpToReconnect = () =>
    dispatch(actions.setUserInteraction({ key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS }));

  /**
   * Checks whether a change was saved although its request failed. This can happen because the
   * change disconnects the phone from the Wi-Fi before the response arrives.
   */
  async function checkWhetherSaved(edited: Partial<Credentials>) {
    const isSameSignIn = rememberSignIn();
    const { data } = await refetch();
    const { ssid, password } = { ...data, ...edited };
    const isSaved = ssid === data?.ssid && password === data?.password;
    if (isSaved && isSameSignIn()) offerHelpToReconnect();
  }

  function showFailure() {
    const { title, body, cancelButtonTitle } = texts.alert.error;
    showAlert(title, body, [{ text: cancelButtonTitle, style: 'cancel', onPress: edit.reset }]);
  }

  const edit = useFreshChange(useEditWiFiSsidPasswordMutation, {
    fetch: useFetchConfigurations(),
    apply(latest, edited: Partial<Credentials>) {
      const { ssid, password } = { ...latest[0], ...edited };
      return { newConfig: rewriteConfigurations(latest, () => ({ ssid, password })) };
    },
    onSuccess: [
      cacheSaved,
      offerHelpToReconnect,
      steps.trackSuccess(sections.changeWifiSettings),
      steps.toast(texts.successToastMessage),
      steps.goBack,
    ],
    onError: [steps.inBackground(({ variables }) => checkWhetherSaved(variables))],
    alert: showFailure,
  });

  const save = ({ ssid, password }: Credentials) =>
    edit.mutate({
      ...(ssid !== stored?.ssid && { ssid }),
      ...(password !== stored?.password && { password }),
    });

  return { save, isSaving: edit.isPending };
}
