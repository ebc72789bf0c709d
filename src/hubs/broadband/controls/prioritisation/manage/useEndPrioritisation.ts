import { failures } from 'config/copy/homeWifi/errors';
import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { useUnprioritiseDeviceMutation } from 'core/operations/homeWifi/unprioritiseDevice.generated';
import { ScreenNames } from 'helpers/screens';
import { useNetworkChange } from '../../../network/changes';
import { showOutcome } from '../outcome/showOutcome';

export const useEndPrioritisation = (deviceName: string, reference: string) =>
  useNetworkChange({
    name: `priority of ${reference}`,
    kind: 'end',
    failure: failures.endPriority(deviceName),
    send: useUnprioritiseDeviceMutation().mutateAsync,
    isMade: (hub) => !hub.findDeviceByMacAddress(reference)?.isPrioritised,
    onSuccess: [
      ({ navigation }) =>
        showOutcome(
          navigation,
          ScreenNames.CORV_DEVICE_PRIORITISATION_ENDED,
          { deviceName },
          devicePrioritisation.ended(deviceName),
        ),
    ],
  });
