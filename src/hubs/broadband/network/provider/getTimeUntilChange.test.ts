import type { HubRecord } from '../model';
import { getTimeUntilChange } from './getTimeUntilChange';

// A Monday.
const now = new Date(2026, 5, 1, 20, 0, 6);
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * 60_000).toISOString();
const pause = (minutes: number) => ({ type: 'PAUSED', end: inMinutes(minutes) }) as const;

const schedules = (hour: number) => [
  { days: ['MONDAY'] as const, timeOfDayPeriod: { start: { hour, minute: 0 } } },
];

test.each<[string, HubRecord, minutes: number]>([
  [
    'the pause of a device on a pod',
    { wirelessExtenders: [{ devices: [{ pause: pause(9) }] }] },
    9,
  ],
  ['a priority', { devices: [{ prioritisation: { endsAt: inMinutes(8) } }] }, 8],
  ['the pause that ends first', { deviceGroups: [{ pause: pause(7) }, { pause: pause(6) }] }, 6],
  ['the start of a downtime', { deviceGroups: [{ schedules: schedules(21) }] }, 59.9],
  ['old data about a downtime', { deviceGroups: [{ schedules: schedules(20) }] }, 4 / 60],
  ['old data about a pause', { devices: [{ pause: pause(0) }] }, 10 / 60],
  ['no downtime that started earlier', { deviceGroups: [{ schedules: schedules(19) }] }, 24 * 60],
  ['no pause that ended earlier', { devices: [{ pause: pause(-1) }] }, 24 * 60],
])('waits for %s', (_, wirelessInternetHub, minutes) => {
  expect(getTimeUntilChange({ broadband: { wirelessInternetHub } }, now)).toBe(minutes * 60_000);
});
