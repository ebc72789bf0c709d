const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Returns the local time with its UTC offset: "2026-07-01T14:05:09+01:00". */
export function getDateTime(now = new Date()) {
  const offset = -now.getTimezoneOffset();
  const local = new Date(now.getTime() + offset * 60_000).toISOString().slice(0, 19);
  const minutes = Math.abs(offset);
  return `${local}${offset < 0 ? '-' : '+'}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}
