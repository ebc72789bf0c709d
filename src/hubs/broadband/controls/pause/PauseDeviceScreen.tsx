import { failures } from 'config/copy/homeWifi/errors';
import { pauseDevice } from 'config/copy/homeWifi/pause';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { usePauseDeviceDurationMutation } from 'core/operations/homeWifi/pauseDeviceDuration.generated';
import { Section } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { steps, useNetworkChange } from '../../network/changes';
import { useHubPage } from '../../network/provider';
import { ModalForm } from '../../network/views/ModalForm';
import { isPausedFor } from './pauseDurations';
import { SelectPauseDuration } from './SelectPauseDuration';
import { usePauseDuration } from './usePauseDuration';

type Props = { route: { params?: { deviceReference?: string } } };

export function PauseDeviceScreen({ route }: Props) {
  const { deviceReference = '' } = route.params ?? {};
  const { hub, frame } = useHubPage();
  const deviceName = hub?.findDeviceBy(deviceReference)?.displayName ?? '';
  const choice = usePauseDuration();

  const pause = useNetworkChange({
    name: `pause of ${deviceReference}`,
    failure: failures.pause(deviceName),
    send: usePauseDeviceDurationMutation().mutateAsync,
    isMade: (latest, { id, duration }) => isPausedFor(latest.findDeviceBy(id), duration),
    onSuccess: [
      steps.trackSuccess(sections.pauseDevice),
      steps.goBack,
      steps.toast(pauseDevice.successToastMessage),
    ],
  });

  return (
    <CmsModal
      {...frame}
      cmsKey={ScreenRegistry.CORV_PAUSE_DEVICE_SCREEN}
      testID="pause-device-screen"
    >
      <Pod podKey=".pod" fieldData={{ deviceName }}>
        <ModalForm
          buttons={
            <Section name={sections.pauseDevice}>
              <PodButton
                ctaKey=".pauseButton"
                component="spinner"
                isActive={pause.isPending}
                disabled={choice.isCustomTimeMissing}
                analyticsElement={elements.confirmPauseDevice}
                onPress={() => pause.mutate({ id: deviceReference, duration: choice.duration })}
                testID="pause-device-button"
              />
            </Section>
          }
        >
          <PodText component="sub_heading" type="screenHeading" isPII />
          <PodText component="body" type="body2" />
          <SelectPauseDuration choice={choice} />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
