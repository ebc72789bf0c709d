import type { Time } from 'design/timeSelect';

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
