const DAYS_IN_A_MONTH = 365.25 / 12;
const isoDuration =
  /^-?P(?=\d|T)(?:(\d+)Y)?(?:(\d+)M)?(?:(\d+)W)?(?:(\d+)D)?(?:T(?:\d+H)?(?:\d+M)?(?:\d+(?:[.,]\d+)?S)?)?$/;

/** Parses an ISO 8601 duration. All parts are 0 if the duration is not valid. */
export function readDuration(duration?: string | null) {
  const parts = duration?.match(isoDuration)?.slice(1) ?? [];
  const [years = 0, months = 0, weeks = 0, days = 0] = parts.map((part) => Number(part ?? 0));
  return { years, months, weeks, days };
}

/**
 * Returns the whole months of an ISO 8601 duration, or 0 if it is not valid. "P1Y6M" returns 18.
 */
export function getDurationInMonths(duration?: string | null) {
  const { years, months, weeks, days } = readDuration(duration);
  return years * 12 + months + Math.floor((weeks * 7 + days) / DAYS_IN_A_MONTH);
}
