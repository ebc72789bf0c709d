import { GraphQLError } from 'graphql';
import { hour, minute } from '../clock';
import type { Home, Pause } from '../home';

export function refuse(reason: string): never {
  throw new GraphQLError(reason);
}

export const findIn = <Thing extends { reference: string }>(things: Thing[], wanted: string) =>
  things.find(({ reference }) => reference === wanted) ??
  refuse(`Nothing in this home has the reference ${wanted}`);

export const findDevice = ({ devices }: Home, reference: string) =>
  findIn(
    devices.filter(({ isForgotten }) => !isForgotten),
    reference,
  );

export const checkName = (name: string) => (name.trim() ? name : refuse('A name is needed'));

/** The duration is such as PT30M or PT1H5M. */
export function pauseFor(duration?: string | null): Pause {
  if (duration === undefined || duration === null) return {};
  const [, hours = 0, minutes = 0] = duration.match(/^PT(?:(\d+)H)?(?:(\d+)M)?$/) ?? [];
  const length = Number(hours) * hour + Number(minutes) * minute;
  return length > 0 ? { end: Date.now() + length } : refuse(`${duration} is no duration`);
}
