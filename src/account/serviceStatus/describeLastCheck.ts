import { formatDate } from 'helpers/format';

const MINUTE = 60_000;

/**
 * Returns the key of the pod's section that shows the time of the last check, and the values for
 * its placeholders.
 */
export function describeLastCheck(timestamp: string, now: Date) {
  const checked = new Date(timestamp);
  // Shows at least one minute, even if the phone's clock is behind the server's.
  const minutes = Math.max(Math.trunc((now.getTime() - checked.getTime()) / MINUTE) || 1, 1);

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
