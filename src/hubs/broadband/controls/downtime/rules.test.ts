import { downtime, downtimeSchedules } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import { findErrors } from 'design/forms/findErrors';
import { Groups } from '../../network/model';
import { scheduleSchema } from './personalise/scheduleSchema';
import { DEFAULT_SCHEDULE_ICON } from './presets';
import { mergeSchedule } from './scheduleInput';
import {
  findOverlappingSchedules,
  getValidationSchema,
  type ScheduleTimes,
} from './setTime/scheduleTimes';

const at = (hour: number) => ({ hour, minute: 0 });
const profiles = new Groups([
  {
    reference: 'kids',
    schedules: [
      {
        reference: 'bed',
        name: 'BEDTIME',
        days: ['MONDAY'],
        timeOfDayPeriod: { start: at(20), end: at(8) },
      },
      {
        reference: 'tea',
        name: 'Tea',
        days: ['MONDAY'],
        timeOfDayPeriod: { start: at(16), end: at(18) },
      },
    ],
  },
]);

describe('days and times', () => {
  const { noDaysSelected, scheduleClash } = downtimeSchedules.setScreenTime;
  const start = { pauseScheduleTime: scheduleClash.overlap };
  const end = { resumeScheduleTime: scheduleClash.overlap };
  const times = (
    from: number,
    to: number,
    ...selectedWeekdays: ScheduleTimes['selectedWeekdays']
  ) => ({
    pauseScheduleTime: at(from),
    resumeScheduleTime: at(to),
    selectedWeekdays,
  });

  test.each([
    ['no selected day', times(16, 18), {}, { selectedWeekdays: noDaysSelected }],
    ['equal times', times(17, 17, 'MONDAY'), {}, { resumeScheduleTime: scheduleClash.sameTime }],
    ['a start inside another schedule', times(17, 19, 'MONDAY'), {}, start],
    ['times that enclose another schedule', times(15, 19, 'MONDAY'), {}, end],
    [
      'times inside a schedule from the evening before',
      times(6, 7, 'TUESDAY'),
      {},
      { ...start, ...end },
    ],
    ['times that only touch two other schedules', times(18, 20, 'MONDAY'), {}, {}],
    ['unchanged times of an edited schedule', times(16, 18, 'MONDAY'), { scheduleId: 'tea' }, {}],
    ['an unknown profile', times(16, 18, 'MONDAY'), { groupId: 'gone' }, {}],
  ])('returns the right messages for %s', (_, values, params, errors) => {
    const schema = getValidationSchema(
      (chosen) =>
        findOverlappingSchedules(chosen, profiles, { groupId: 'kids', ...params }) ?? {
          start: false,
          end: false,
        },
    );
    expect(findErrors(schema, values)).toEqual(errors);
  });

  test('finds every overlapping schedule, and only the days that overlap', () => {
    expect(
      findOverlappingSchedules(times(17, 21, 'FRIDAY', 'MONDAY'), profiles, { groupId: 'kids' }),
    ).toMatchObject({
      schedules: [{ name: 'BEDTIME' }, { name: 'Tea' }],
      days: ['MONDAY', 'MONDAY'],
    });
  });
});

test('a merge of two edits leaves at least one day', () => {
  const withDays = (...days: Day[]) => ({
    ...{ name: 'Tea', icon: { iconReference: DEFAULT_SCHEDULE_ICON }, days },
    timeOfDayPeriod: { start: at(16), end: at(18) },
  });
  const edit = { loaded: withDays('MONDAY', 'FRIDAY'), chosen: withDays('FRIDAY') };
  expect(mergeSchedule(withDays('MONDAY'), edit).days).toEqual(['FRIDAY']);
});

const { nameTooShort, nameTooLong, nameAlreadyExists } = downtime.personalise.error;

test.each([
  ['   ', undefined, nameTooShort],
  [` ${'a'.repeat(20)} `, undefined, undefined],
  ['a'.repeat(21), undefined, nameTooLong(20)],
  [' bedtime ', undefined, nameAlreadyExists],
  ['bedtime', 'BEDTIME', undefined],
  ['tea', 'BEDTIME', nameAlreadyExists],
])(
  'the name "%s" for a schedule called %s gives the message: %s',
  (scheduleName, currentName, message) => {
    const schema = scheduleSchema(profiles.findProfileBy('kids'), currentName);
    expect(findErrors(schema, { scheduleName }).scheduleName).toBe(message);
  },
);
