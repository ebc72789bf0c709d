import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useEditWiFiSsidPasswordMutation } from 'core/operations/homeWifi/editWiFiSsidPassword.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { type FormEdit, mergeEdit, steps, useFreshChange } from '../../../network/changes';
import {
  cacheSaved,
  hasConfigurations,
  rewriteConfigurations,
  useFetchConfigurations,
} from '../../configurations';
import { type Credentials, useWifiCredentials } from '../useWifiCredentials';

const texts = wifiSettings.manageWifi;

/** Saves the same name and password for every band. */
export function useSaveWifi() {
  const dispatch = useAppDispatch();
  const { data: stored, refetch } = useWifiCredentials();

  const afterSaving: readonly steps.Step[] = [
    () =>
      dispatch(actions.setUserInteraction({ key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS })),
    steps.trackSuccess(sections.changeWifiSettings),
    steps.toast(texts.successToastMessage),
    steps.goBack,
  ];

  /**
   * The change often disconnects the phone before the response arrives. So this waits until the
   * phone is online again, and then checks whether the change was saved.
   */
  const checkLater: steps.Step<{ variables: FormEdit<Credentials> }> = async (tools) => {
    const isSameSignIn = rememberSignIn();
    const { ssid, password } = tools.variables.chosen;
    const { data } = await refetch();
    const isSaved = ssid === data?.ssid && password === data.password;
    if (isSaved && isSameSignIn()) for (const step of afterSaving) step(tools);
  };

  function showFailure() {
    const { title, body, cancelButtonTitle } = texts.alert.error;
    showAlert(title, body, [{ text: cancelButtonTitle, style: 'cancel' }]);
  }

  const edit = useFreshChange(useEditWiFiSsidPasswordMutation, {
    fetch: useFetchConfigurations(),
    apply(latest, change: FormEdit<Credentials>, lastChange) {
      const { ssid = '', password = '' } = latest[0] ?? {};
      const credentials = mergeEdit({ ssid, password }, change, lastChange);
      return { newConfig: rewriteConfigurations(latest, () => credentials) };
    },
    isMade: hasConfigurations,
    onSuccess: [cacheSaved, ...afterSaving],
    onError: [steps.inBackground(checkLater)],
    alert: showFailure,
  });

  return {
    save: (chosen: Credentials) =>
      edit.mutate({
        loaded: { ssid: stored?.ssid ?? '', password: stored?.password ?? '' },
        chosen,
      }),
    isSaving: edit.isPending,
    isResultUnknown: edit.isResultUnknown,
  };
}
