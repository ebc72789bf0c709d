import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { ValidationText } from 'design/inputs';
import { spacingScale } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { getLeaveAlert, isUnsettled } from '../../../network/changes';
import { useCorvNavigation } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views/ModalForm';
import { getLeaveAlertKey, type ScheduleStepProps } from '../scheduleFlow';
import { modes } from './modes';
import { OverlappingSchedulesList } from './OverlappingSchedulesList';
import { TimeRange } from './TimeRange';
import { useSaveSchedule } from './useSaveSchedule';
import { useScheduleTimes } from './useScheduleTimes';
import { WeekdaysSelector } from './WeekdaysSelector';

/** The last step of creating or editing a schedule: its days and times. */
export function SetScreenTimeScreen({ route: { params = {} } }: ScheduleStepProps) {
  const { scheduleId, scheduleName = '' } = params;
  const { isInOnboarding, goBack, close } = useCorvNavigation();
  const { frame } = useHubPage();
  const mode = scheduleId ? modes.edit : modes.create;

  const form = useScheduleTimes(params);
  const { values, errors, overlaps } = form;
  const saving = useSaveSchedule(params, values);
  // The name cannot be changed while the schedule is saved, so there is no step to return to.
  const asksOnTheWayBack = isUnsettled(saving) || (form.isDirty && !isInOnboarding());

  return (
    <CmsModal
      {...frame}
      cmsKey={mode.cmsKey}
      trackedScreen={mode.trackedScreen}
      alertPod={{ ...getLeaveAlert(getLeaveAlertKey(isInOnboarding()), saving), onConfirm: close }}
      onGoBackHandle={(ask) => (asksOnTheWayBack && ask ? ask() : goBack())}
    >
      {({ close: askToLeave }) => (
        <Pod podKey={mode.podKey} fieldData={{ scheduleName }} analyticsName={sections.setDowntime}>
          <ModalForm
            buttons={
              <>
                <PodButton
                  ctaKey={mode.submitKey}
                  component="spinner"
                  isActive={saving.isPending}
                  disabled={!form.canSubmit}
                  analyticsElement={mode.submitElement}
                  onPress={saving.save}
                />
                {!!scheduleId && (
                  <PodButton ctaKey="cancel" type="secondary" onPress={() => askToLeave()} />
                )}
              </>
            }
          >
            <PodText component="heading" type="heading2" bold isPII />
            <PodText component="sub_heading" type="body2" />

            <Heading sectionKey="selectDays" />
            <WeekdaysSelector
              selectedWeekdays={values.selectedWeekdays}
              invalidDays={overlaps.days}
              onSelection={form.toggleDay}
            />
            {!!errors.selectedWeekdays && <ValidationText text={errors.selectedWeekdays} />}

            <Heading sectionKey="selectTimeRange" />
            <TimeRange form={form} />

            {overlaps.schedules.length > 0 && (
              <>
                <PodSection sectionKey="overlaps">
                  <SectionText component="sub_heading" type="screenHeading" />
                </PodSection>
                <OverlappingSchedulesList schedules={overlaps.schedules} />
              </>
            )}
          </ModalForm>
        </Pod>
      )}
    </CmsModal>
  );
}

const Heading = ({ sectionKey }: { sectionKey: string }) => (
  <PodSection sectionKey={sectionKey} style={{ marginTop: spacingScale.s }}>
    <SectionText component="heading" type="screenHeading" />
  </PodSection>
);
