import { millisecondsInDay, millisecondsInMinute } from 'date-fns/constants';
import { parseISO } from 'date-fns/parseISO';
import { startOfMinute } from 'date-fns/startOfMinute';
import { LONGEST_DELAY } from 'helpers/timeLimits';
import { isDefined } from 'helpers/values';
import { getAllDevices, getTimeUntilStartForSchedule, Schedules } from '../model';
import type { HubResponse } from './selectors';

/**
 * Returns the number of milliseconds until a pause, downtime or priority starts or ends by itself,
 * which makes the response outdated. Counts each change again some seconds later, because the platform
 * may still send old data. Returns at most a day, because timers cannot wait much longer.
 */
export function getTimeUntilChange(response: HubResponse | undefined, now = new Date()) {
  const hub = response?.broadband?.wirelessInternetHub;
  const devices = getAllDevices(hub);
  const groups = (hub?.deviceGroups ?? []).filter(isDefined);
  const ends = [
    ...[...devices, ...groups].map(({ pause }) => pause?.end),
    ...devices.map(({ prioritisation }) => prioritisation?.endsAt),
  ]
    .filter(isDefined)
    .map((end) => parseISO(end).getTime());

  // Starts with the next minute, because a schedule that starts this minute has already started.
  const nextMinute = startOfMinute(now.getTime() - LONGEST_DELAY).getTime() + millisecondsInMinute;
  const starts = groups
    .flatMap(({ schedules }) => new Schedules(schedules).all)
    .map((schedule) => getTimeUntilStartForSchedule(schedule, new Date(nextMinute)))
    .map((minutes) => nextMinute + minutes * millisecondsInMinute);

  const waits = [...ends, ...starts]
    .flatMap((time) => [time, time + LONGEST_DELAY])
    .map((time) => time - now.getTime())
    .filter((wait) => wait > 0);
  return Math.min(...waits, millisecondsInDay);
}
