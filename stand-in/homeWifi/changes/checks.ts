import { GraphQLError } from 'graphql';
import { hour, minute } from '../clock';
import type { Home, Pause } from '../home';

export function refuse(reason: string): never {
  throw new GraphQLError(reason);
}

export const findIn = <Thing extends { reference: string }>(things: Thing[], wanted: string) =>
  things.find(({ reference }) => reference === wanted) ?? refuse(`Unknown reference: ${wanted}`);

export const findDevice = ({ devices }: Home, reference: string) =>
  findIn(
    devices.filter(({ isForgotten }) => !isForgotten),
    reference,
  );

export const checkName = (name: string) => (name.trim() ? name : refuse('The name is empty'));

/** Parses a duration such as PT30M or PT1H5M. Without one, the pause has no end. */
export function pauseFor(duration?: string | null): Pause {
  if (duration === undefined || duration === null) return {};
  const [, hours = 0, minutes = 0] = duration.match(/^PT(?:(\d+)H)?(?:(\d+)M)?$/) ?? [];
  const length = Number(hours) * hour + Number(minutes) * minute;
  return length > 0 ? { end: Date.now() + length } : refuse(`Invalid duration: ${duration}`);
}
