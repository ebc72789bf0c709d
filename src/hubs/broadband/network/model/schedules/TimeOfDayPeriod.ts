import type { Maybe, PeriodRecord, TimeOfDayRecord } from '../records';
import {
  convertBroadbandTimeOfDayToMinutesAfterMidnight,
  doesTimeOverlapMidnight,
  getDefinedTimePeriod,
  getNumberAsTwoDigits,
} from './times';

export class TimeOfDay {
  readonly hour: number;
  readonly minute: number;

  constructor(record?: Maybe<TimeOfDayRecord>) {
    const { hour, minute } = getDefinedTimePeriod(record);
    this.hour = hour;
    this.minute = minute;
  }

  get getMinutesAfterMidnight() {
    return convertBroadbandTimeOfDayToMinutesAfterMidnight(this);
  }

  /** Such as "07:05". */
  get display() {
    return [this.hour, this.minute].map(getNumberAsTwoDigits).join(':');
  }
}

/** A period whose start is later than its end runs past midnight. */
export class TimeOfDayPeriod {
  readonly start: TimeOfDay;
  readonly end: TimeOfDay;

  constructor(record?: Maybe<PeriodRecord>) {
    this.start = new TimeOfDay(record?.start);
    this.end = new TimeOfDay(record?.end);
  }

  get inMinutes() {
    return { start: this.start.getMinutesAfterMidnight, end: this.end.getMinutesAfterMidnight };
  }

  get doTimesMatch() {
    return this.inMinutes.start === this.inMinutes.end;
  }

  get displayStartTime() {
    return this.start.display;
  }

  doesTimeEndOnNextDay() {
    return doesTimeOverlapMidnight(this);
  }

  /** Includes both the start and the end. */
  isTimeBetweenTimePeriod(minutes: number) {
    const { start, end } = this.inMinutes;
    return this.doesTimeEndOnNextDay()
      ? minutes >= start || minutes <= end
      : minutes >= start && minutes <= end;
  }
}
