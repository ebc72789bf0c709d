import { deviceRename } from 'config/copy/homeWifi/devices';
import { failures } from 'config/copy/homeWifi/errors';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText } from 'content/pod';
import { useDeviceRenameMutation } from 'core/operations/homeWifi/deviceRename.generated';
import { usePortForwardingRulesQuery } from 'core/operations/homeWifi/portForwardingRules.generated';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { OutlinedTextInput } from 'design/inputs';
import { IconText } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { getLeaveAlert, steps, useNetworkChange } from '../../network/changes';
import { useCorvNavigation } from '../../network/opening';
import { useHubPage } from '../../network/provider';
import { ModalForm } from '../../network/views';
import { blocksSaving, DeviceRenameSchema } from './DeviceRenameSchema';

type Props = { route: { params?: { reference?: string } } };

const exitAlert = `${ScreenNames.CORV_DEVICE_RENAME_MODAL}.pod.exitAlert`;
const section = sections.renameDevice;

export function DeviceRenameModal({ route }: Props) {
  const { reference = '' } = route.params ?? {};
  const { goBack } = useCorvNavigation();
  const { hub, frame } = useHubPage();
  const device = hub?.findDeviceBy(reference);

  const { values, errors, isDirty, setValue } = useForm(
    DeviceRenameSchema(hub, device?.displayName),
    { deviceName: device?.displayName ?? '' },
    reference,
  );
  const isRefused = blocksSaving(errors.deviceName);
  const canSave = isDirty && !isRefused && values.deviceName.trim() !== '';

  const rename = useNetworkChange({
    name: `name of ${reference}`,
    failure: failures.rename(device?.displayName ?? ''),
    send: useDeviceRenameMutation().mutateAsync,
    isMade: (latest, { name }) =>
      latest.findDeviceBy(reference)?.displayName.trim() === name.trim(),
    onSuccess: [
      steps.inBackground(steps.refetch(usePortForwardingRulesQuery.getKey())),
      steps.trackSuccess(section),
      steps.toast(deviceRename.successToastMessage),
      steps.close,
    ],
    onError: [steps.trackError(section)],
  });
  const save = () => rename.mutate({ reference, name: values.deviceName });
  const leaveAlert = isDirty ? getLeaveAlert(exitAlert, rename) : undefined;

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        cmsKey={ScreenRegistry.CORV_DEVICE_RENAME_MODAL}
        alertPod={leaveAlert}
        trackedAlertSection={section}
      >
        <Pod podKey=".pod" analyticsName={section}>
          {({ getText, getAlert }) => (
            <ModalForm
              buttons={
                <>
                  <PodButton
                    ctaKey=".saveChanges"
                    component="spinner"
                    isActive={rename.isPending}
                    disabled={!canSave}
                    analyticsElement={elements.confirmDeviceRename}
                    onPress={save}
                  />
                  <PodButton
                    ctaKey=".cancel"
                    type="secondary"
                    analyticsElement={elements.cancel}
                    onPress={() => getAlert(leaveAlert, goBack, section)}
                  />
                </>
              }
            >
              <PodText
                component="heading"
                type="gradient"
                gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
                textType="heading1"
                textAlign="center"
                bold
              />
              <PodText component="sub_heading" type="body2" center />
              <OutlinedTextInput
                title={getText().body}
                value={values.deviceName}
                onChangeText={(name) => setValue('deviceName', name)}
                helpText={errors.deviceName}
                state={isRefused ? 'error' : 'regular'}
                analyticsElement={elements.deviceRenameInput}
              />
              <PodSection sectionKey=".infoTile">
                {(info) => <IconText text={info.getText().body} textType="legal" iconSize={12} />}
              </PodSection>
            </ModalForm>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}
