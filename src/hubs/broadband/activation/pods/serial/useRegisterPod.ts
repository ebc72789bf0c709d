import { useRegisterPodSerialNumberMutation } from 'core/operations/homeWifi/registerPodSerialNumber.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';
import { useRaiseToasts } from '../useRaiseToasts';

export function useRegisterPod({ successToastMessage }: { successToastMessage: string }) {
  const raiseToasts = useRaiseToasts();
  const goOn: steps.Step[] = [
    steps.trackSuccess(sections.registerPod),
    steps.refetchHub,
    ({ navigation }) =>
      navigation.isFocused() && navigation.replace(ScreenNames.CORV_POD_REGISTERED),
    raiseToasts,
    steps.toast(successToastMessage),
  ];
  return useNetworkChange(useRegisterPodSerialNumberMutation, {
    onSuccess: goOn,
    onError: [steps.trackError(sections.registerPod)],
    // The platform rejects a Wi-Fi pod that is already registered, so a retry first checks whether
    // the earlier request succeeded.
    once: {
      isMade: ({ extenders }, { serialNumber }) =>
        !!extenders.findByReferenceOrSerial(serialNumber),
      onFound: goOn,
    },
  });
}
