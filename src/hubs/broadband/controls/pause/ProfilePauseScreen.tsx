import { failures } from 'config/copy/homeWifi/errors';
import { pauseProfile } from 'config/copy/homeWifi/pause';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { usePauseDeviceGroupDurationMutation } from 'core/operations/homeWifi/pauseDeviceGroupDuration.generated';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { steps, useNetworkChange } from '../../network/changes';
import { useHubPage } from '../../network/provider';
import { ModalForm } from '../../network/views/ModalForm';
import { isPausedFor } from './pauseDurations';
import { SelectPauseDuration } from './SelectPauseDuration';
import { usePauseDuration } from './usePauseDuration';

type Props = { route: { params?: { groupReference?: string } } };

const confirmAlert = `${ScreenNames.CORV_PAUSE_PROFILE_SCREEN}.confirmAlert`;

/** Pauses all devices of a profile. */
export function ProfilePauseScreen({ route }: Props) {
  const { groupReference = '' } = route.params ?? {};
  const { hub, frame } = useHubPage();
  const profileName = hub?.findProfileBy(groupReference)?.displayName ?? '';
  const choice = usePauseDuration();

  const pause = useNetworkChange({
    name: `pause of ${groupReference}`,
    failure: failures.pause(profileName),
    send: usePauseDeviceGroupDurationMutation().mutateAsync,
    isMade: (latest, { id, duration }) => isPausedFor(latest.findProfileBy(id), duration),
    onSuccess: [
      steps.goBack,
      steps.trackSuccess(sections.pauseAllDevices),
      steps.toast(pauseProfile.successToastMessage),
    ],
  });
  const send = () => pause.mutate({ id: groupReference, duration: choice.duration });

  return (
    <CmsModal {...frame} cmsKey={ScreenRegistry.CORV_PAUSE_PROFILE_SCREEN}>
      <Pod podKey=".pod" fieldData={{ profileName }}>
        {({ getAlert }) => (
          <ModalForm
            buttons={
              <PodButton
                ctaKey="pauseDevicesCta"
                component="spinner"
                isActive={pause.isPending}
                disabled={choice.isCustomTimeMissing}
                analyticsElement={elements.pauseProfile}
                onPress={() => getAlert(confirmAlert, send, sections.pauseProfileDialog)}
                testID="pause-profile-button"
              />
            }
          >
            <PodText component="heading" type="screenHeading" isPII />
            <PodText component="body" type="body2" isPII />
            <SelectPauseDuration choice={choice} />
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}
