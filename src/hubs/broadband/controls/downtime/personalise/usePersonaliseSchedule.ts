import type { BroadbandIconType } from 'core/gateway/schema';
import { useForm } from 'design/forms/useForm';
import { ScreenNames } from 'helpers/screens';
import { decodeCorvUnicodeString } from 'helpers/text';
import { useCorvNavigation } from '../../../network/opening';
import { useCorvContext } from '../../../network/provider';
import {
  DEFAULT_SCHEDULE_ICON,
  getDefaultName,
  preDefinedPauseSchedules,
  preDefinedResumeSchedules,
} from '../presets';
import type { ScheduleParams } from '../scheduleFlow';
import { toScheduleParams } from '../scheduleInput';
import { scheduleSchema } from './scheduleSchema';

/**
 * Holds the name and icon being chosen for a schedule. `submit` opens the next step, which sets the
 * schedule's times.
 */
export function usePersonaliseSchedule(opened: ScheduleParams) {
  const { groupId, scheduleId } = opened;
  const { nav } = useCorvNavigation();
  const profile = useCorvContext().corvQuery.data?.profiles.findProfileBy(groupId ?? '');

  // The schedule may have changed since the form was opened, for example because an earlier edit
  // was still being saved.
  const stored = profile?.schedules.findBy('reference', scheduleId ?? '');
  const params = stored ? { groupId, ...toScheduleParams(stored) } : opened;
  const { scheduleName, scheduleIcon } = params;

  const { values, errors, isValid, isDirty, setValue, check } = useForm(
    scheduleSchema(profile, scheduleName),
    {
      scheduleName: decodeCorvUnicodeString(scheduleName ?? getDefaultName(DEFAULT_SCHEDULE_ICON)),
      avatarSelection: scheduleIcon ?? DEFAULT_SCHEDULE_ICON,
    },
    scheduleId,
  );

  /** Selects an icon. Also replaces the name if it is the default name of the previous icon. */
  function setAvatarSelection(icon: BroadbandIconType) {
    if (values.scheduleName === getDefaultName(values.avatarSelection)) {
      setValue('scheduleName', getDefaultName(icon));
    }
    setValue('avatarSelection', icon);
  }

  function submit() {
    if (!isValid) return check();

    const icon = values.avatarSelection;
    const next: ScheduleParams = {
      ...params,
      scheduleName: values.scheduleName.trim(),
      scheduleIcon: icon,
      ...(!scheduleId && {
        pauseTime: preDefinedPauseSchedules[icon],
        resumeTime: preDefinedResumeSchedules[icon],
      }),
    };
    nav({ screen: ScreenNames.CORV_SET_SCREEN_TIME_MODAL, params: next });
  }

  return {
    ...values,
    nameError: errors.scheduleName,
    isDirty,
    setScheduleName: (name: string) => setValue('scheduleName', name),
    setAvatarSelection,
    submit,
  };
}
