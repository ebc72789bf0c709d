import { useFocusEffect } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { sections } from 'helpers/analyticsKeys';
import { getScreenConfig, ScreenNames, ScreenRegistry } from 'helpers/screens';
import { toKebabCase } from 'helpers/toKebabCase';
import { noop } from 'helpers/values';
import { openInBrowser } from 'platform/systemBrowser';
import { useCallback } from 'react';
import { useConfirmBeforeClosing, useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { Figure } from '../../views/Figure';
import { Warning } from '../../views/Warning';
import { usePodSerialNumbers } from '../serial/usePodSerialNumbers';

type Props = { route: { params?: { pod?: string } } };

const { cmsKey, analyticsKey } = getScreenConfig(ScreenRegistry.CORV_NO_REGISTERED_PODS_MODAL);

const ctaKeys = new Map([
  ['.connect', 'connect'],
  ['.manual', 'manualRetry'],
  ['.contact', 'contact'],
]);

const setHasRetried = (value: boolean) =>
  actions.setUserInteraction({ key: CorvaneUserInteractionKey.SEEN_POD_RETRY_SCREEN, value });

/**
 * Shown when a search for Wi-Fi pods has failed, because the hub has none or because the chosen one
 * was offline in the first or second search.
 */
export function NoRegisteredPodsScreen({ route }: Props) {
  const { pod = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { navigate, close } = useCorvNavigation();
  const { registrationScreen } = usePodSerialNumbers();
  const exit = useConfirmBeforeClosing();
  const ctaKey = ctaKeys.get(pod) ?? '';

  useFocusEffect(
    useCallback(() => {
      if (pod === '.contact') dispatch(setHasRetried(false));
    }, [pod, dispatch]),
  );

  // Each button does what its text says. Only ".connect" opens the serial numbers: in the other two
  // cases the hub already knows the pod, and registering it again would not bring it online.
  function handleCTA(url: string) {
    if (pod === '.connect') {
      navigate(registrationScreen);
    } else if (pod === '.manual') {
      dispatch(setHasRetried(true));
      navigate(ScreenNames.CORV_FINDING_POD_MODAL);
    } else if (pod === '.contact') {
      // Closes the screen only if the phone number could be opened. On a device that cannot make
      // calls, the customer can still read the number.
      openInBrowser(url).then(close, noop);
    }
  }

  return (
    <CmsModal cmsKey={cmsKey} trackedScreen={analyticsKey} {...exit}>
      <Pod podKey={pod} analyticsName={sections.noRegisteredPods}>
        <ModalForm
          buttons={
            <PodButton
              ctaKey={ctaKey}
              analyticsElement={toKebabCase(ctaKey)}
              onPress={handleCTA}
              testID="primary-cta"
            />
          }
        >
          <Warning textType="heading2" iconSize={40} />
          <PodText component="sub_heading" type="body2" center testID="sub-heading" />
          <Figure />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
