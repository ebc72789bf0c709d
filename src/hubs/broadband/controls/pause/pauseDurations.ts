import type { Time } from 'design/timeSelect';

// The two values among the selectable durations that are none.
export const UNTIL_WOKEN = 'undefined';
export const CUSTOM = '-1';

/** In the form of ISO 8601: "PT1H5M". */
export const formatDuration = ({ hour, minute }: Time) => `PT${hour}H${minute}M`;

/** Sent no duration, the platform pauses until it is told to wake. */
export const validateDuration = (text: string) => (text === UNTIL_WOKEN ? undefined : text);
