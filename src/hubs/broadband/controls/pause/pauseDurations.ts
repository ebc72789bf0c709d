import type { Time } from 'design/timeSelect';
import type { Device, Profile } from '../../network/model';

// The two option values that are not durations.
export const UNTIL_WOKEN = 'undefined';
export const CUSTOM = '-1';

/** Returns an ISO 8601 duration, such as "PT1H5M". */
export const formatDuration = ({ hour, minute }: Time) => `PT${hour}H${minute}M`;

/**
 * Returns undefined for "until I wake it up", because the platform pauses indefinitely if it
 * receives no duration.
 */
export const validateDuration = (text: string) => (text === UNTIL_WOKEN ? undefined : text);

/** True if the device or profile is paused, with an end only if a duration was sent. */
export const isPausedFor = (paused?: Device | Profile, duration?: string | null) =>
  !!paused?.isPaused && paused.isIndefinitelyPaused === !duration;
