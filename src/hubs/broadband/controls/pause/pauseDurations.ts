import type { pauseDevice } from 'config/copy/homeWifi/pause';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';
import type { Time } from 'design/timeSelect';
import type { Device, Profile } from '../../network/model';

type Option = (typeof pauseDevice.selectableDurations)[number]['value'];

// The two options whose value is not a duration.
export const UNTIL_WOKEN = 'undefined' satisfies Option;
export const CUSTOM = '-1' satisfies Option;

/** Returns an ISO 8601 duration, such as "PT1H5M". */
export const formatDuration = ({ hour, minute }: Time) => `PT${hour}H${minute}M`;

/**
 * Returns undefined for "until I wake it up", because the platform pauses indefinitely if it
 * receives no duration.
 */
export const validateDuration = (text: string) => (text === UNTIL_WOKEN ? undefined : text);

function toMinutes(duration: string) {
  const [, hours, minutes] = /^PT(?:(\d+)H)?(?:(\d+)M)?$/.exec(duration) ?? [];
  return Number(hours ?? 0) * 60 + Number(minutes ?? 0);
}

/**
 * True if the device or profile is paused for this long from now, or indefinitely without a duration.
 * Another phone may have paused it for a different time.
 */
export function isPausedFor(paused?: Device | Profile, duration?: string | null) {
  if (!duration) return !!paused?.isIndefinitelyPaused;
  const minutesLeft = differenceInMinutes(parseISO(paused?.pause.end ?? ''), new Date());
  // Customers can sign in if their phone's clock is up to ten minutes wrong.
  return !!paused?.isPaused && Math.abs(minutesLeft - toMinutes(duration)) <= 10;
}
