const date = String.raw`\d{2}/\d{2}/\d{4}`;
const time = String.raw`\d{2}:\d{2}`;
const visit = new RegExp(
  `^Visit scheduled for (${date}), between ${date} (${time}) and ${date} (${time})\\.?$`,
);

/** "08:00" becomes "8am", and "13:30" becomes "1:30pm". */
function formatTime(clock: string) {
  const [hours, minutes] = clock.split(':');
  const hour = Number(hours);
  return `${hour % 12 || 12}${minutes === '00' ? '' : `:${minutes}`}${hour < 12 ? 'am' : 'pm'}`;
}

/**
 * Shortens the gateway's text, which repeats the date before each time and uses the 24-hour clock.
 */
export const formatVisitDescription = (text?: string) =>
  text
    ?.trim()
    .replace(
      visit,
      (_, day: string, start: string, end: string) =>
        `Visit scheduled for ${day}, between ${formatTime(start)} and ${formatTime(end)}.`,
    );
