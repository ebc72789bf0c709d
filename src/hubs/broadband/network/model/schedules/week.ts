import { Day } from 'core/gateway/schema';

/** Sunday is day 0, as it is for dates. */
export const weekdays: readonly Day[] = [
  Day.Sunday,
  Day.Monday,
  Day.Tuesday,
  Day.Wednesday,
  Day.Thursday,
  Day.Friday,
  Day.Saturday,
];

export const getArrayOfDaysFromStartDay = (index: number) => [
  ...weekdays.slice(index),
  ...weekdays.slice(0, index),
];

/** The week goes round, in both directions. */
const weekdayAt = (index: number) => weekdays.at(index % weekdays.length) ?? Day.Sunday;

/** What is no day counts as Sunday. */
const indexOf = (day: Day) => Math.max(weekdays.indexOf(day), 0);

export const getWeekday = (date: Date) => weekdayAt(date.getDay());
export const getNextDay = (day: Day) => weekdayAt(indexOf(day) + 1);
export const getPreviousDay = (day: Day) => weekdayAt(indexOf(day) - 1);
