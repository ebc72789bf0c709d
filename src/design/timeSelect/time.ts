import { padLeadingZero } from 'helpers/text';

/** A time of day, or a duration. */
export type Time = { hour: number; minute: number };

export enum DisplayModes {
  duration,
  time,
}

const countTo = (length: number): readonly number[] => Array.from({ length }, (_, index) => index);

export const possibleHours = countTo(24);
export const possibleMinutes = countTo(60);

export const twoDigits = (number: number) => padLeadingZero(number, 2);
