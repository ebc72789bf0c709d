import { devicePrioritisation as texts } from 'config/copy/homeWifi/pause';
import { useRemoteSetting } from 'config/remote';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { Section } from 'design/press';
import { useMemo, useState } from 'react';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views/ModalForm';
import { getConflictingDowntimeSchedules, getMaxPrioritisationDuration } from '../durations';
import type { PriorityParams, WithParams } from '../params';
import { DevicePrioritisationSummary } from './DevicePrioritisationSummary';
import { DurationField } from './DurationField';
import { getScreen } from './getScreen';
import { PrioritiseOrExtendButton } from './PrioritiseOrExtendButton';
import { SelectDurationWarning, WarningType } from './SelectDurationWarning';

/** Asks how long to prioritise a device, or by how much to extend its current priority. */
export function SelectDevicePriorityDuration({ route }: WithParams<PriorityParams>) {
  const {
    deviceMacAddress = '',
    isExtendingPrioritisation = false,
    prioritisationEndTime,
  } = route.params ?? {};
  const { hub, frame } = useHubPage();
  const [duration, setDuration] = useState(0);
  const [isInputError, setIsInputError] = useState(false);

  const device = hub?.findDeviceByMacAddress(deviceMacAddress);
  const { isPaused = false, group, type = 'GENERIC', brand, model } = device ?? {};
  const deviceName = device?.displayName || texts.deviceNameFallback;
  const variant = getScreen(isExtendingPrioritisation, isPaused);

  const maximum = useRemoteSetting('CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS');
  // Memoised, because the number of hours depends on the current time and must not change while the
  // customer is choosing.
  const hoursAllowed = useMemo(
    () => getMaxPrioritisationDuration(maximum, prioritisationEndTime),
    [maximum, prioritisationEndTime],
  );
  const conflicts = getConflictingDowntimeSchedules(
    group?.schedules,
    duration,
    prioritisationEndTime,
  );
  const fieldData = {
    maxPrioritisationDuration: texts.hours(hoursAllowed),
    scheduleStartTime: group?.schedules.nextStartingSchedule?.startTime ?? '',
  };

  function choose(hours: number) {
    setIsInputError(false);
    setDuration(hours);
  }

  const confirmation = (
    <Section name={variant.confirmationSection}>
      {(isExtendingPrioritisation || duration > 0) && (
        <DevicePrioritisationSummary
          deviceName={deviceName}
          prioritisationDuration={duration}
          currentPrioritisation={prioritisationEndTime}
        />
      )}
      <PrioritiseOrExtendButton
        {...{ deviceMacAddress, deviceName, duration, setIsInputError }}
        {...{ isExtendingPrioritisation, prioritisationEndTime }}
        deviceInfo={{ type, brand, model }}
        isPausedDevice={isPaused}
      />
    </Section>
  );

  return (
    <CmsModal {...frame} cmsKey={variant.entry} title={texts.durationTitle}>
      <Pod podKey={variant.podKey} fieldData={fieldData}>
        <ModalForm buttons={confirmation}>
          <PodText component="body" type="body1Secondary" />
          <DurationField
            {...{ hoursAllowed, duration, isInputError }}
            section={variant.durationSection}
            analyticsElement={variant.dropdownElement}
            onChoose={choose}
          />
          {(isPaused || !!conflicts?.size) && (
            <SelectDurationWarning
              warningType={isPaused ? WarningType.PAUSED : WarningType.UPCOMING_DOWNTIME}
              groupReference={group?.reference}
            />
          )}
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
