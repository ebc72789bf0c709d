import { deviceDetails } from 'config/copy/homeWifi/devices';
import { failures } from 'config/copy/homeWifi/errors';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useUnpauseDeviceMutation } from 'core/operations/homeWifi/unpauseDevice.generated';
import { SpinnerOverlayButton } from 'design/spinners';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { showAlert } from 'platform/alert';
import { steps, useNetworkChange } from '../../network/changes';
import { useCorvNavigation } from '../../network/opening';

type Props = { deviceReference: string; isPaused?: boolean };

const { buttonText, activeButtonText, alert, successToastMessage } = deviceDetails.unpauseDevice;

/** Wakes a paused device. For any other device, opens the screen on which it can be paused. */
export function PauseDeviceButton({ deviceReference, isPaused = false }: Props) {
  const { hasWifiPack } = useCorvane();
  const { nav } = useCorvNavigation();
  const wake = useNetworkChange({
    name: `waking ${deviceReference}`,
    failure: failures.wakeDevice,
    send: useUnpauseDeviceMutation().mutateAsync,
    isMade: (hub, { id }) => hub.findDeviceBy(id)?.isPaused === false,
    onSuccess: [steps.trackSuccess(sections.wakeUpDevice), steps.toast(successToastMessage)],
  });

  const askToWake = () =>
    showAlert(alert.title, alert.body, [
      { text: alert.cancelButtonTitle, style: 'cancel' },
      { text: alert.confirmButtonTitle, onPress: () => wake.mutate({ id: deviceReference }) },
    ]);
  const choosePause = () =>
    nav({ screen: ScreenNames.CORV_PAUSE_DEVICE_SCREEN, params: { deviceReference } });

  return (
    <SpinnerOverlayButton
      text={isPaused ? buttonText : deviceDetails.pauseDevice}
      activeText={activeButtonText}
      isActive={wake.isPending}
      onPress={isPaused && hasWifiPack ? askToWake : choosePause}
      testID="pause-device-button"
    />
  );
}
