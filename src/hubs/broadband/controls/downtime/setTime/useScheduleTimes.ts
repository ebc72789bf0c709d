import type { Day } from 'core/gateway/schema';
import { useForm } from 'design/forms/useForm';
import { isEmpty } from 'helpers/values';
import { useState } from 'react';
import { useCorvContext } from '../../../network/provider';
import type { ScheduleParams } from '../scheduleFlow';
import {
  findOverlappingSchedules,
  getValidationSchema,
  type Overlaps,
  type ScheduleTimes,
} from './scheduleTimes';

const midnight = { hour: 0, minute: 0 };
const noClash = { start: false, end: false };

/**
 * Holds the days and times being chosen for a schedule, and the existing schedules that overlap
 * with them.
 */
export function useScheduleTimes(params: ScheduleParams) {
  const profiles = useCorvContext().corvQuery.data?.profiles;
  // Updated only when the customer changes something. If the overlaps were computed during render,
  // a new schedule would overlap with itself as soon as the hub has stored it.
  const [overlaps, setOverlaps] = useState<Overlaps>({ ...noClash, schedules: [], days: [] });

  const { values, errors, isDirty, setValue } = useForm<ScheduleTimes>(
    getValidationSchema(() => overlaps),
    {
      pauseScheduleTime: params.pauseTime ?? midnight,
      resumeScheduleTime: params.resumeTime ?? midnight,
      selectedWeekdays: params.daysOfWeek ?? [],
    },
    params.scheduleId,
  );

  function change<Name extends keyof ScheduleTimes>(name: Name, value: ScheduleTimes[Name]) {
    setValue(name, value);
    const found = findOverlappingSchedules({ ...values, [name]: value }, profiles, params);
    setOverlaps(found ?? { ...overlaps, ...noClash });
  }

  function toggleDay(day: Day) {
    const days = values.selectedWeekdays;
    change(
      'selectedWeekdays',
      days.includes(day) ? days.filter((other) => other !== day) : [...days, day],
    );
  }

  const canSubmit = isEmpty(errors) && values.selectedWeekdays.length > 0;
  return { values, errors, overlaps, isDirty, canSubmit, change, toggleDay };
}

export type ScheduleTimesForm = ReturnType<typeof useScheduleTimes>;
