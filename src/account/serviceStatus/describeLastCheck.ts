import { formatDate } from 'helpers/format';

const MINUTE = 60_000;

/** Returns the section of the pod that shows the time of the last check, and its values. */
export function describeLastCheck(timestamp: string, now = Date.now()) {
  const checked = new Date(timestamp);
  // The phone's clock may be behind the server's.
  const minutes = Math.max(Math.trunc((now - checked.getTime()) / MINUTE) || 1, 1);

  if (minutes < 15) {
    return {
      sectionKey: '.lessThan15Min',
      fieldData: { numberOfMinutes: String(minutes), isPlural: minutes === 1 ? '' : 's' },
    };
  }
  const [day, month, hour, minute] = formatDate(checked, 'dd MM HH mm').split(' ');
  return {
    sectionKey: '.15MinOrMore',
    fieldData: { day, month, year: String(checked.getFullYear() % 100), hour, minute },
  };
}
