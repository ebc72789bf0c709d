import { PodButton } from 'content/buttons';
import { RadioList } from 'content/controls/RadioList';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { AVATARS_POD } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { useCorvContext, useHubPage } from '../../network/provider';
import { ModalForm } from '../../network/views';
import { getProfileOptions } from './profileOptions';
import { useAssignDevice } from './useAssignDevice';

export type AssignDeviceParams = { device?: { reference: string } };

const alertSection = sections.assignDeviceToProfileAlertDialog;

/** Assigns a device to a profile, moves it to another one, or removes it from its profile. */
export function AssignDeviceModal({ route }: { route: { params?: AssignDeviceParams } }) {
  const { goBack } = useCorvNavigation();
  const { frame, refresh } = useHubPage();
  const { profiles } = useCorvContext();
  const { selected, select, isChanged, isSaving, leaveAlert, handleAssignDevice } = useAssignDevice(
    route.params?.device?.reference,
  );

  return (
    <CmsModal
      {...frame}
      cmsKey={ScreenRegistry.CORV_ASSIGN_DEVICE_MODAL}
      onRefreshPull={refresh}
      alertPod={leaveAlert}
      trackedAlertSection={alertSection}
    >
      <Pod podKey=".pod" analyticsName={sections.assignDeviceToProfile}>
        {({ getAlert, getText }) => (
          <ModalForm
            buttons={
              <>
                <PodButton
                  ctaKey=".saveChangesButton"
                  component="spinner"
                  isActive={isSaving}
                  disabled={!isChanged}
                  analyticsElement={elements.confirmAssignDevice}
                  onPress={handleAssignDevice}
                />
                <PodButton
                  ctaKey=".cancelButton"
                  type="secondary"
                  analyticsElement={elements.cancelAssignDevice}
                  onPress={() => getAlert(leaveAlert, goBack, alertSection)}
                />
              </>
            }
          >
            <PodText component="heading" type="screenSubHeading" />
            <Pod podKey={AVATARS_POD}>
              <RadioList
                accessibilityLabel={getText().heading}
                data={getProfileOptions(profiles)}
                selectedValue={selected}
                onValueChange={select}
                analyticsElement={sections.assignDeviceToProfile}
                isListItemPII
              />
            </Pod>
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}
