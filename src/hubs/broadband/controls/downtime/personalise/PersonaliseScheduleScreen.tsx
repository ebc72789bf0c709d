import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, SectionText } from 'content/pod';
import { useIsChanging } from 'core/changes/useIsChanging';
import { AboveKeyboard } from 'design/frames';
import { OutlinedTextInput } from 'design/inputs';
import { Section } from 'design/press';
import { SpinnerOverlay, SpinnerOverlayButton } from 'design/spinners';
import { spacingScale } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { getLeaveAlert } from '../../../network/changes';
import { ScheduleIconTypeArray } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views/ModalForm';
import { AvatarSelector } from '../../avatars/AvatarSelector';
import { getLeaveAlertKey, nameSchedules, type ScheduleStepProps } from '../scheduleFlow';
import { useDeleteSchedule } from './useDeleteSchedule';
import { usePersonaliseSchedule } from './usePersonaliseSchedule';

const texts = downtimeSchedules.personaliseSchedule;

function getMode(isEditing: boolean, isInOnboarding: boolean) {
  if (isEditing) {
    return {
      cmsKey: 'zuviz3.corv.EditScheduleDetails',
      trackedScreen: screens.personaliseDowntimeEdit,
    };
  }
  return {
    cmsKey: 'zuviz3.corv.PersonaliseSchedules',
    trackedScreen: isInOnboarding
      ? screens.hubOnboardingPersonaliseDowntime
      : screens.personaliseDowntimeCreate,
  };
}

/** The first step of creating or editing a schedule: its name and icon. */
export function PersonaliseScheduleScreen({ route: { params = {} } }: ScheduleStepProps) {
  const { isInOnboarding, goBack, close } = useCorvNavigation();
  const { frame } = useHubPage();
  const isOnboarding = isInOnboarding();
  const isEditing = !!params.scheduleId;
  const mode = getMode(isEditing, isOnboarding);

  const form = usePersonaliseSchedule(params);
  const { showDeleteScheduleAlert, isDeleting } = useDeleteSchedule(params);
  // The next step saves the schedule, and the customer can come back from there.
  const saving = { isPending: useIsChanging(nameSchedules(params.groupId)) };
  const leaveAlert = {
    ...getLeaveAlert(getLeaveAlertKey(isOnboarding), saving),
    onConfirm: close,
  };

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        {...mode}
        alertPod={form.isDirty || isOnboarding ? leaveAlert : undefined}
        onGoBackHandle={isOnboarding ? () => goBack() : undefined}
      >
        <Pod podKey={mode.cmsKey} analyticsName={sections.personaliseDowntime}>
          {({ getCtaText }) => (
            <ModalForm
              buttons={
                <>
                  <PodButton
                    ctaKey="next"
                    disabled={!!form.nameError}
                    analyticsElement={elements.nextDowntime}
                    onPress={form.submit}
                  />
                  {isEditing && !!getCtaText('delete') && (
                    <SpinnerOverlayButton
                      type="secondary"
                      text={getCtaText('delete')}
                      activeText={texts.deletingCTA}
                      isActive={isDeleting}
                      analyticsElement={elements.deleteDowntime}
                      onPress={showDeleteScheduleAlert}
                      testID="delete-schedule-button"
                    />
                  )}
                  <SpinnerOverlay isActive={saving.isPending} />
                </>
              }
            >
              <Question sectionKey="textInput" />
              <Section name={sections.downtimeNameInput}>
                <OutlinedTextInput
                  title={texts.inputHelpText}
                  value={form.scheduleName}
                  maxLength={50}
                  onChangeText={form.setScheduleName}
                  helpText={form.nameError}
                  state={form.nameError ? 'error' : 'regular'}
                  analyticsElement={elements.downtimeScheduleNameInput}
                />
              </Section>
              <Question sectionKey="IconSelect" />
              <AvatarSelector
                avatars={ScheduleIconTypeArray}
                avatarSelection={form.avatarSelection}
                setAvatarSelection={form.setAvatarSelection}
              />
            </ModalForm>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}

const Question = ({ sectionKey }: { sectionKey: string }) => (
  <PodSection sectionKey={sectionKey} style={{ gap: spacingScale.xs, marginTop: spacingScale.s }}>
    <SectionText component="heading" type="body1" bold />
    <SectionText component="sub_heading" type="body2" />
  </PodSection>
);
