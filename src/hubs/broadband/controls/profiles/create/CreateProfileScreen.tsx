import { createProfile } from 'config/copy/homeWifi/profiles';
import { CmsModal } from 'content/frames';
import { Pod, PodSection } from 'content/pod';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useTheme } from 'design/theme';
import { Divider } from 'design/tiles';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { getLeaveAlert, isUnsettled, useUpdateDevices } from 'hubs/broadband/network/changes';
import { useHubPage } from 'hubs/broadband/network/provider';
import { useState } from 'react';
import { EmptyDeviceItem } from '../../../network/cards/EmptyDeviceItem';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views/ModalForm';
import { MissingDevice } from '../MissingDevice';
import { AssignDevices } from './AssignDevices';
import { CreateProfileButtons } from './CreateProfileButtons';
import type { NewProfile } from './newProfile';
import { useCreateProfile } from './useCreateProfile';

type Props = { route: { params?: Partial<NewProfile> } };

const entry = ScreenRegistry.CORV_CREATE_PROFILE_SCREEN;

/** The last step of creating a profile: choosing its devices. */
export function CreateProfileScreen({ route }: Props) {
  const { groupName = createProfile.defaultName, avatarID } = route.params ?? {};
  const { goBack, close, isInOnboarding } = useCorvNavigation();
  const { colors } = useTheme();
  const { hub, frame } = useHubPage({ isHubOptional: true });
  useOnFocus(useUpdateDevices());
  const free = hub?.unassignedDevices ?? [];
  const taken = hub?.assignedDevices ?? [];
  const [ticked, setTicked] = useState<string[]>([]);
  // Skips ticked devices that the hub no longer lists. The request would fail because of them, and
  // the customer could not untick them.
  const selection = ticked.filter((reference) => hub?.findDeviceBy(reference));
  const { create, creation } = useCreateProfile({ groupName, avatarID }, hub);
  const hasDevices = selection.length > 0;
  // The name cannot be changed while the profile is created, so there is no step to return to.
  const asksOnTheWayBack = hasDevices || isUnsettled(creation);

  const [trackedScreen, exitAlert] = isInOnboarding()
    ? [screens.hubOnboardingProfileCreation, '.alertPod.onboardingAlert']
    : [screens.profileCreation, '.alertPod.exitAlert'];

  const list = {
    groupName,
    selection,
    collapsedDeviceListLength: 3,
    analyticsElement: elements.deviceCheckbox,
    onSelect: (isSelected: boolean, reference: string) =>
      setTicked((now) =>
        isSelected ? [...now, reference] : now.filter((other) => other !== reference),
      ),
  };

  const buttons = (
    <CreateProfileButtons
      hasDevices={hasDevices}
      movesDevices={taken.some(({ reference }) => selection.includes(reference))}
      isCreating={creation.isPending}
      onCreate={() => create(selection)}
    />
  );

  return (
    <CmsModal
      {...frame}
      cmsKey={entry}
      trackedScreen={trackedScreen}
      alertPod={{ ...getLeaveAlert(exitAlert, creation), onConfirm: close }}
      trackedAlertSection={sections.createProfile}
      onGoBackHandle={(ask) => (asksOnTheWayBack && ask ? ask() : goBack())}
    >
      <Pod
        podKey={entry.cmsKey}
        fieldData={{ profile: groupName }}
        analyticsName={sections.createProfile}
      >
        {({ getSection }) => (
          <ModalForm buttons={buttons}>
            <PodSection sectionKey="assign-devices" analyticsName={sections.assignDevices}>
              {({ getCta }) => (
                <>
                  <AssignDevices {...list} content={getSection('assign-devices')} devices={free} />
                  {free.length === 0 && (
                    <EmptyDeviceItem emptyListText={getCta('empty-device')?.text} />
                  )}
                </>
              )}
            </PodSection>
            {taken.length > 0 && (
              <PodSection sectionKey="reassign-devices" analyticsName={sections.reassignDevices}>
                <Divider color={colors.grey20} />
                <AssignDevices {...list} content={getSection('reassign-devices')} devices={taken} />
              </PodSection>
            )}
            <MissingDevice content={getSection('help')} isVisible={free.length > 0} />
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}
