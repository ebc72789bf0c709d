import { deviceDetails } from 'config/copy/homeWifi/devices';
import { failures } from 'config/copy/homeWifi/errors';
import { useForgetDeviceMutation } from 'core/operations/homeWifi/forgetDevice.generated';
import { usePortForwardingRulesQuery } from 'core/operations/homeWifi/portForwardingRules.generated';
import { IconCTA } from 'design/buttons';
import { Trash } from 'design/icons';
import { SpinnerOverlay } from 'design/spinners';
import { elements, sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { steps, useNetworkChange } from '../../network/changes';
import { useCorvContext } from '../../network/provider';

const { accessibilityLabel, alert, successToastMessage } = deviceDetails.removeDevice;

/** Removes a device from all lists until it connects again. */
export function ForgetDeviceButton({ deviceReference }: { deviceReference: string }) {
  const { forgetDevice } = useCorvContext();
  const forget = useNetworkChange({
    name: `removal of ${deviceReference}`,
    failure: failures.forgetDevice,
    send: useForgetDeviceMutation().mutateAsync,
    isMade: (hub, { id }) => !hub.findDeviceBy(id),
    onSuccess: [
      () => forgetDevice(deviceReference),
      steps.inBackground(steps.refetch(usePortForwardingRulesQuery.getKey())),
      steps.trackSuccess(sections.forgetDevice),
      steps.goBack,
      steps.toast(successToastMessage),
    ],
  });

  const ask = () =>
    showAlert(alert.title, alert.body, [
      { text: alert.cancelButtonText, style: 'cancel' },
      { text: alert.removeButtonText, onPress: () => forget.mutate({ id: deviceReference }) },
    ]);

  return (
    <>
      <IconCTA
        icon={Trash}
        state="iconPrimary"
        accessibilityLabel={accessibilityLabel}
        analyticsElement={elements.deleteDevice}
        onPress={ask}
      />
      <SpinnerOverlay isActive={forget.isPending} />
    </>
  );
}
