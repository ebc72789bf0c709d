import { downtime, downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { findErrors } from 'design/forms/findErrors';
import { Groups } from '../../network/model';
import { scheduleSchema } from './personalise/scheduleSchema';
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
    ['no day', times(16, 18), {}, { selectedWeekdays: noDaysSelected }],
    ['equal times', times(17, 17, 'MONDAY'), {}, { resumeScheduleTime: scheduleClash.sameTime }],
    ['a start inside another', times(17, 19, 'MONDAY'), {}, start],
    ['enclosing another', times(15, 19, 'MONDAY'), {}, end],
    ['the morning after a bedtime', times(6, 7, 'TUESDAY'), {}, { ...start, ...end }],
    ['touching two others', times(18, 20, 'MONDAY'), {}, {}],
    ['its own times', times(16, 18, 'MONDAY'), { scheduleId: 'tea' }, {}],
    ['an unknown profile', times(16, 18, 'MONDAY'), { groupId: 'gone' }, {}],
  ])('%s', (_, values, params, errors) => {
    const schema = getValidationSchema(
      (chosen) =>
        findOverlappingSchedules(chosen, profiles, { groupId: 'kids', ...params }) ?? {
          start: false,
          end: false,
        },
    );
    expect(findErrors(schema, values)).toEqual(errors);
  });

  test('every schedule in the way is found, with only the days that clash', () => {
    expect(
      findOverlappingSchedules(times(17, 21, 'FRIDAY', 'MONDAY'), profiles, { groupId: 'kids' }),
    ).toMatchObject({
      schedules: [{ name: 'BEDTIME' }, { name: 'Tea' }],
      days: ['MONDAY', 'MONDAY'],
    });
  });
});

const { nameTooShort, nameTooLong, nameAlreadyExists } = downtime.personalise.error;

test.each([
  ['   ', undefined, nameTooShort],
  [` ${'a'.repeat(20)} `, undefined, undefined],
  ['a'.repeat(21), undefined, nameTooLong(20)],
  [' bedtime ', undefined, nameAlreadyExists],
  ['bedtime', 'BEDTIME', undefined],
  ['tea', 'BEDTIME', nameAlreadyExists],
])('the name "%s" in place of %s: %s', (scheduleName, currentName, message) => {
  const schema = scheduleSchema(profiles.findProfileBy('kids'), currentName);
  expect(findErrors(schema, { scheduleName }).scheduleName).toBe(message);
});
