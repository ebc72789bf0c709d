import type { pauseDevice } from 'config/copy/homeWifi/pause';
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

/** True if the device or profile is paused, with an end only if a duration was sent. */
export const isPausedFor = (paused?: Device | Profile, duration?: string | null) =>
  !!paused?.isPaused && paused.isIndefinitelyPaused === !duration;
