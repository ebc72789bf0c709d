import { Day } from 'core/gateway/schema';

/** In the order of `Date.getDay()`, which starts with Sunday. */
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

/** Wraps around at both ends of the week. */
const weekdayAt = (index: number) => weekdays.at(index % weekdays.length) ?? Day.Sunday;

/** Treats an invalid day as Sunday. */
const indexOf = (day: Day) => Math.max(weekdays.indexOf(day), 0);

export const getWeekday = (date: Date) => weekdayAt(date.getDay());
export const getNextDay = (day: Day) => weekdayAt(indexOf(day) + 1);
export const getPreviousDay = (day: Day) => weekdayAt(indexOf(day) - 1);
