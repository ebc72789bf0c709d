import { failures } from 'config/copy/homeWifi/errors';
import { useRegisterPodSerialNumberMutation } from 'core/operations/homeWifi/registerPodSerialNumber.generated';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';
import { useRaiseToasts } from '../useRaiseToasts';

export function useRegisterPod({ successToastMessage }: { successToastMessage: string }) {
  const dispatch = useAppDispatch();
  const raiseToasts = useRaiseToasts();
  return useNetworkChange({
    name: 'pod registration',
    failure: failures.registerPod,
    send: useRegisterPodSerialNumberMutation().mutateAsync,
    isMade: ({ extenders }, { serialNumber }) => !!extenders.findByReferenceOrSerial(serialNumber),
    onSuccess: [
      steps.trackSuccess(sections.registerPod),
      ({ navigation, sent }) => {
        if (!navigation.isFocused()) return;
        // The next search is for this pod, even if the customer first chose another one.
        dispatch(actions.setPodOnboardingReference(sent?.serialNumber ?? ''));
        navigation.replace(ScreenNames.CORV_POD_REGISTERED);
      },
      raiseToasts,
      steps.toast(successToastMessage),
    ],
    onError: [steps.trackError(sections.registerPod)],
  });
}
