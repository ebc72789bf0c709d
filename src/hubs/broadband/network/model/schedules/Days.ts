import type { Day as DayValue } from 'core/gateway/schema';
import { MutableBaseCollection } from 'helpers/BaseCollection';
import { isDefined } from 'helpers/values';
import type { List, Maybe } from '../records';
import { MINUTES_IN_DAY } from './times';
import { getNextDay, getPreviousDay, weekdays } from './week';

export class Day {
  readonly day: DayValue;

  constructor(day: DayValue) {
    this.day = day;
  }

  /** Accepts the English name of a day in any case. Returns undefined for any other string. */
  static dayFromDayString(text: string) {
    const day = weekdays[Days.getWeekdayIndex(text)];
    return day && new Day(day);
  }

  get tomorrow() {
    return getNextDay(this.day);
  }

  get yesterday() {
    return getPreviousDay(this.day);
  }
}

export class Days extends MutableBaseCollection<DayValue, Day> {
  static readonly Weekdays = weekdays;
  static readonly MINUTES_IN_WEEK = weekdays.length * MINUTES_IN_DAY;

  constructor(values?: Maybe<List<DayValue>>) {
    super(Day, values);
  }

  /** Returns -1 if the string is not the name of a day. */
  static getWeekdayIndex(text: string) {
    const names: readonly string[] = weekdays;
    return names.indexOf(text.toUpperCase());
  }

  static daysFromDayStrings(texts: readonly string[]) {
    const days = new Days();
    for (const day of texts.map(Day.dayFromDayString).filter(isDefined)) days.add(day);
    return days;
  }

  /** The days in the format that the platform expects. */
  get values() {
    return this.map(({ day }) => day);
  }

  get hasEveryDayOfTheWeek() {
    return weekdays.every((day) => this.contains({ day }));
  }

  get tomorrow() {
    return new Days(this.map(({ tomorrow }) => tomorrow));
  }

  contains({ day }: Pick<Day, 'day'>) {
    return this.values.includes(day);
  }

  override add(day: Day) {
    if (!this.contains(day)) super.add(day);
  }

  overlaps(other: Days) {
    return other.all.some((day) => this.contains(day));
  }
}
