import { failures } from 'config/copy/homeWifi/errors';
import { podRename } from 'config/copy/homeWifi/installation';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { usePodRenameMutation } from 'core/operations/homeWifi/podRename.generated';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { OutlinedTextInput } from 'design/inputs';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { getLeaveAlert, steps, useNetworkChange } from '../../../network/changes';
import { useConfirmBeforeClosing, useCorvNavigation } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';
import { useRaiseToasts } from '../useRaiseToasts';
import { podNameSchema } from './podNameSchema';

type Props = { route: { params?: { pod?: '.pod' | '.edit'; reference?: string } } };

const section = sections.renamePod;
const editAlert = `${ScreenNames.CORV_EDIT_POD_MODAL}.alert`;

/**
 * Names a Wi-Fi pod as the last step of its set-up. With the content pod ".edit", renames a Wi-Fi
 * pod that is already set up.
 */
export function PodRenameScreen({ route }: Props) {
  const { pod: podKey = '.pod', reference = '' } = route.params ?? {};
  const isEditing = podKey === '.edit';
  const { navigate, close, isFocused } = useCorvNavigation();
  const { hub, frame } = useHubPage();
  const raiseToasts = useRaiseToasts();
  const setUpExit = useConfirmBeforeClosing('.onboard.alert');
  const pod = hub?.findExtenderBy(reference);

  const { values, errors, isValid, isDirty, setValue } = useForm(
    podNameSchema(hub, pod?.displayName),
    { podName: pod?.displayName ?? '' },
    reference,
  );
  const canSave = isDirty && isValid && values.podName.trim() !== '';

  /** Opens the success screen. Leaves out the name if it is only the serial number. */
  function finishSetUp(name?: string) {
    const podName = pod?.doesSerialNumberMatch(name) ? '' : name;
    if (isFocused()) navigate(ScreenNames.CORV_POD_SUCCESS_MODAL, { podName });
  }

  const rename = useNetworkChange({
    name: `name of ${reference}`,
    failure: failures.rename(pod?.displayName ?? ''),
    send: usePodRenameMutation().mutateAsync,
    isMade: (latest, { name }) =>
      latest.findExtenderBy(reference)?.displayName.trim() === name.trim(),
    onSuccess: [
      steps.trackSuccess(section),
      ...(isEditing
        ? [steps.close, raiseToasts, steps.toast(podRename.successToastMessage)]
        : [({ sent }: { sent?: { name: string } }) => finishSetUp(sent?.name)]),
    ],
    onError: [steps.trackError(section)],
  });
  const confirm = () => rename.mutate({ reference, name: values.podName });
  const leaveAlert = isDirty ? getLeaveAlert(editAlert, rename) : undefined;

  /**
   * Returns the action of the cancel button. Returns undefined if there are no changes to lose, and
   * the button then opens the link that is set in the content.
   */
  function chooseCancel({ getAlert }: PodHelpers) {
    if (!isEditing) return () => finishSetUp(pod?.displayName);
    return leaveAlert && (() => getAlert(leaveAlert, close));
  }

  const mode = isEditing
    ? { cmsKey: ScreenRegistry.CORV_EDIT_POD_MODAL, alertPod: leaveAlert }
    : { cmsKey: ScreenRegistry.CORV_POD_RENAME_MODAL, ...setUpExit };

  return (
    <AboveKeyboard>
      <CmsModal {...frame} {...mode} trackedAlertSection={section}>
        <Pod podKey={podKey} analyticsName={section} wiring={{ confirm }}>
          {(content) => (
            <ModalForm
              buttons={
                <>
                  <PodButton
                    ctaKey="confirm"
                    component="spinner"
                    isActive={rename.isPending}
                    disabled={!canSave}
                    analyticsElement={elements.confirmPodRename}
                    testID="confirm-button"
                  />
                  <PodButton
                    ctaKey="cancel"
                    type="secondary"
                    analyticsElement={elements.cancel}
                    onPress={chooseCancel(content)}
                    testID="cancel-button"
                  />
                </>
              }
            >
              <Headline testID="pod-rename-heading" />
              <PodText component="body" type="body2" center />
              <OutlinedTextInput
                title={podRename.textInput}
                value={values.podName}
                onChangeText={(name) => setValue('podName', name)}
                helpText={errors.podName}
                state={errors.podName ? 'error' : 'regular'}
                analyticsElement={elements.podRenameInput}
                testID="name-text-input"
              />
            </ModalForm>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}
