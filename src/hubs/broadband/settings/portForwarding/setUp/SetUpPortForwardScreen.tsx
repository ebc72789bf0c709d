import { useIsFocused } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers } from 'content/pod';
import { AboveKeyboard } from 'design/frames';
import { SpinnerOverlay } from 'design/spinners';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { getLeaveAlert } from '../../../network/changes';
import type { Device } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { toRuleInput } from '../rules/portRules';
import { RuleList } from '../rules/RuleList';
import { DeviceChooser } from './DeviceChooser';
import { EditedDevice } from './EditedDevice';
import { useDeleteRules, useSetRules } from './ruleChanges';
import { useRulesForm } from './useRulesForm';

type Props = { route: { params?: { reference?: string } } };
type Ask = PodHelpers['getAlert'];

/**
 * Edits the rules of the device with this `reference`. Without one, the customer chooses a device
 * and adds its first rules.
 */
export function SetUpPortForwardScreen({ route }: Props) {
  const { reference } = route.params ?? {};
  // On a slow phone, customers can press a second device before the first one's screen appears. The
  // key then resets the form.
  return <RulesEditor key={reference} reference={reference} />;
}

function RulesEditor({ reference }: { reference?: string }) {
  const isEditMode = reference !== undefined;
  const page = isEditMode
    ? ScreenNames.CORV_EDIT_PORT_FORWARD_SCREEN
    : ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN;
  const { navigate } = useCorvNavigation();

  const form = useRulesForm(reference);
  const { device, frame } = form;
  const set = useSetRules(isEditMode, form.rules.length);
  const remove = useDeleteRules();
  // Shows the loading state while the screen closes after saving, because the refetched response
  // might no longer include the device.
  const isLeaving = !useIsFocused() && (set.isSuccess || remove.isSuccess);

  const send = ({ reference }: Device) =>
    set.mutate({
      reference,
      loaded: form.loadedRules.map(toRuleInput),
      rules: form.rules.map(toRuleInput),
    });

  function apply(to: Device, ask: Ask) {
    if (!form.needsConfirmation) {
      return ask(`${page}.applyAlert`, () => send(to), sections.applyPortForwardingAlertDialog);
    }
    navigate(ScreenNames.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN, {
      deviceReference: to.reference,
      portForwardingRules: form.rules.map(toRuleInput),
    });
  }

  const deleteAll = ({ reference }: Device, ask: Ask) =>
    ask(
      `${page}.deleteAlert`,
      () => remove.mutate({ reference }),
      sections.deletePortForwardingAlertDialog,
    );

  const sending = {
    component: 'spinner',
    isActive: set.isPending,
    disabled: !form.canSend,
  } as const;
  const renderButtons = (device: Device, ask: Ask) =>
    isEditMode ? (
      <>
        <PodButton
          {...sending}
          ctaKey=".update"
          analyticsElement={elements.updatePortForwarding}
          onPress={() => send(device)}
        />
        <PodButton
          ctaKey=".delete"
          component="spinner"
          type="secondary"
          isActive={remove.isPending}
          analyticsElement={elements.deletePortForwarding}
          onPress={() => deleteAll(device, ask)}
        />
      </>
    ) : (
      <PodButton
        {...sending}
        ctaKey=".apply"
        analyticsElement={elements.applyPortForwarding}
        onPress={() => apply(device, ask)}
      />
    );

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        isLoading={frame.isLoading || isLeaving}
        cmsKey={page}
        trackedScreen={screens.setUpPortForward}
        alertPod={form.isDirty ? getLeaveAlert('.alert', set, remove) : undefined}
        testID="set-up-port-forward-screen"
      >
        <Pod
          podKey=".selectDevice"
          fieldData={{ deviceName: device?.displayName ?? '' }}
          analyticsName={sections.portForwarding}
        >
          {({ getAlert }) => (
            <ModalForm buttons={device && renderButtons(device, getAlert)}>
              <SpinnerOverlay isActive={set.isPending && !device} />
              {isEditMode ? (
                <EditedDevice device={device} />
              ) : (
                <DeviceChooser choices={form.choices} device={device} onChoose={form.choose} />
              )}
              {device && (
                <RuleList
                  key={form.loadedKey}
                  rules={form.rules}
                  errors={form.errors}
                  onChange={form.setRules}
                />
              )}
            </ModalForm>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}
