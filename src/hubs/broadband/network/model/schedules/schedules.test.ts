import type { Day } from 'core/gateway/schema';
import { Days } from './Days';
import { Schedule } from './Schedule';
import { Schedules } from './Schedules';
import { sortSchedulesFromNow } from './sortSchedulesFromNow';
import { isDateBetweenTimePeriod } from './times';

function toTime(text = '') {
  const [hour, minute] = text.split(':').map(Number);
  return { hour, minute };
}

/** Parses a string such as "MON,TUE 20:00-08:00", which also becomes the schedule's name. */
function record(name: string) {
  const [days = '', start, end] = name.split(/[ -]/);
  return {
    name,
    days: Days.Weekdays.filter((day) => days.includes(day.slice(0, 3))),
    timeOfDayPeriod: { start: toTime(start), end: toTime(end) },
  };
}

const schedule = (text: string) => new Schedule(record(text));
const schedules = (...texts: string[]) => new Schedules(texts.map(record));
const monday = (hour: number, minute = 0) => new Date(2026, 5, 1, hour, minute);
const wednesdayAtTen = monday(58);

test.each<[string, string, false | [Day[], start: boolean, end: boolean]]>([
  ['MON 12:00-14:00', 'MON 13:00-15:00', [['MONDAY'], true, false]],
  ['MON 12:00-14:00', 'MON 11:00-13:00', [['MONDAY'], false, true]],
  ['MON 12:00-14:00', 'MON 11:00-15:00', [['MONDAY'], false, true]],
  ['MON 12:00-14:00', 'MON 14:00-15:00', false],
  ['MON 12:00-14:00', 'TUE 13:00-15:00', false],
  ['MON 20:00-08:00', 'TUE 06:00-07:00', [['TUESDAY'], true, true]],
  ['MON 20:00-08:00', 'TUE 07:00-09:00', [['TUESDAY'], true, false]],
  ['MON 20:00-08:00', 'TUE 08:00-09:00', false],
  ['MON 20:00-08:00', 'MON 06:00-07:00', false],
  ['SAT 20:00-08:00', 'SUN 06:00-07:00', [['SUNDAY'], true, true]],
  ['TUE 06:00-07:00', 'MON 22:00-06:30', [['MONDAY'], false, true]],
  ['TUE 06:00-07:00', 'MON 22:00-06:00', false],
  ['MON 21:00-23:00', 'MON 22:00-06:00', [['MONDAY'], true, false]],
  ['MON,TUE 22:00-06:00', 'TUE 05:00-07:00', [['TUESDAY'], true, false]],
  ['MON 12:00-14:00', 'MON 09:00-09:00', [[...Days.Weekdays.slice(1), 'SUNDAY'], true, true]],
])('the overlap of %s with %s is %j', (existing, other, expected) => {
  const overlap = schedule(existing).overlaps(schedule(other));
  expect(overlap && [overlap.days.map(({ day }) => day), overlap.start, overlap.end]).toEqual(
    expected,
  );
});

test('two schedules overlap exactly if they share an hour of the week', () => {
  const hours = [0, 4, 8, 12, 16, 20];
  const all = ['SAT', 'SUN', 'MON'].flatMap((day, index) =>
    hours.flatMap((start) =>
      hours.slice(1).map((length) => ({
        text: `${day} ${start}:00-${(start + length) % 24}:00`,
        from: index * 24 + start,
        to: index * 24 + start + length,
      })),
    ),
  );
  const misjudged = all.flatMap((one) =>
    all
      .filter((other) => {
        const isShared = one.from < other.to && other.from < one.to;
        return !!schedule(one.text).overlaps(schedule(other.text)) !== isShared;
      })
      .map((other) => `${one.text} / ${other.text}`),
  );
  expect(misjudged).toEqual([]);
});

test('an edited schedule can keep its name, and does not overlap with its stored version', () => {
  const stored = new Schedules([{ ...record('MON 20:00-08:00'), reference: '1', name: 'BEDTIME' }]);
  const edit = (reference: string) => new Schedule({ ...record('MON 21:00-07:00'), reference });

  expect(stored.conflictingSchedules(edit('1')).conflicts).toEqual([]);
  expect(stored.conflictingSchedules(edit('2')).schedules.first?.name).toBe('BEDTIME');
  expect(stored.isExistingScheduleName('Bedtime ')).toBe(true);
  expect(stored.isExistingScheduleName('Bedtime ', 'BEDTIME')).toBe(false);
});

test('finds an existing name with an accent, but lets a schedule keep its own name', () => {
  const sent = 'Caf\\u00e9';
  const stored = new Schedules([{ name: sent }]);
  expect(stored.isExistingScheduleName('café')).toBe(true);
  expect(stored.isExistingScheduleName('café', sent)).toBe(false);
});

test('a range past midnight finds the schedules of that night, but not of the next one', () => {
  const found = schedules(
    'TUE 22:30-23:00',
    'TUE 01:00-03:00',
    'MON 23:00-23:30',
    'MON 01:00-03:00',
  )
    .getSchedulesInDateRange(monday(22), monday(26))
    .map(({ name }) => name);
  expect(found).toEqual(['TUE 01:00-03:00', 'MON 23:00-23:30']);
});

test.each([
  ['a running schedule', true, ['MON 21:00-07:00']],
  ['no schedule that was ended early', false, []],
])('a search in a range of dates finds %s', (_, isActive, names) => {
  const bedtime = new Schedules([{ ...record('MON 21:00-07:00'), isActive }]);
  const found = bedtime.getSchedulesInDateRange(monday(22), monday(24));
  expect(found.map(({ name }) => name)).toEqual(names);
});

test('while the clocks go back, an hour finds only the schedules that run during it', () => {
  const change = Date.UTC(2026, 9, 25, 1);
  const inLondon = (date: Date) => date.getUTCHours() + (date.getTime() < change ? 1 : 0);
  jest.spyOn(Date.prototype, 'getHours').mockImplementation(function (this: Date) {
    return inLondon(this);
  });
  jest.spyOn(Date.prototype, 'getDay').mockReturnValue(0);

  const found = schedules(
    'SUN 02:00-03:00',
    'SUN 01:45-01:50',
    'SUN 01:10-01:20',
    'SUN 18:00-19:00',
  )
    .getSchedulesInDateRange(new Date(change - 30 * 60_000), new Date(change + 30 * 60_000))
    .map(({ name }) => name);
  jest.restoreAllMocks();
  expect(found).toEqual(['SUN 01:45-01:50', 'SUN 01:10-01:20']);
});

test.each([
  [
    'a schedule that has just started comes again in a week',
    ['WED 09:59-11:00', 'MON 09:00-10:00'],
    1,
  ],
  ['a schedule that starts this minute is next', ['WED 10:01-11:00', 'WED 10:00-11:00'], 1],
  ['a schedule counts by the nearest of its days', ['MON,THU 09:00-10:00', 'FRI 09:00-10:00'], 0],
  ['a schedule without days never starts', ['NEVER 10:00-11:00', 'TUE 09:00-10:00'], 1],
])('%s', (_, texts, next) => {
  expect(schedules(...texts).findNextToStart(wednesdayAtTen)?.name).toBe(texts[next]);
});

test('sorts schedules in the order of the coming week', () => {
  const order = [
    'TUE 22:00-06:00',
    'WED 09:00-11:00',
    'WED 18:00-19:00',
    'WED,FRI 07:00-08:00',
    'MON 06:00-07:00',
    'WED 06:00-07:00',
  ];
  const sorted = sortSchedulesFromNow(order.map(record).reverse(), wednesdayAtTen);
  expect(sorted.map(({ name }) => name)).toEqual(order);
});

test.each([
  ['09:00', '10:00', 9, true],
  ['09:00', '10:00', 10, false],
  ['22:00', '06:00', 23, true],
  ['22:00', '06:00', 5, true],
  ['22:00', '06:00', 6, false],
])('the period from %s to %s includes the hour %i: %s', (start, end, hour, isHeld) => {
  expect(isDateBetweenTimePeriod(toTime(start), toTime(end), monday(hour))).toBe(isHeld);
});

test('reads each day once, in upper or lower case, and Sunday follows Saturday', () => {
  const days = Days.daysFromDayStrings(['saturday', 'Someday', 'Sunday', 'SATURDAY']);
  expect(days.values).toEqual(['SATURDAY', 'SUNDAY']);
  expect(days.tomorrow.values).toEqual(['SUNDAY', 'MONDAY']);
  expect(days.hasEveryDayOfTheWeek).toBe(false);
  expect(new Days([...Days.Weekdays, 'MONDAY']).hasEveryDayOfTheWeek).toBe(true);
});

test('formats all hours and minutes with two digits', () => {
  expect(schedule('MON 7:05-21:30').timePeriodAsString).toBe('07:05 - 21:30');
});
