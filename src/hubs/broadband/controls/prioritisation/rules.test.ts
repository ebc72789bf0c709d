import { addMinutes } from 'date-fns/addMinutes';
import { Schedules } from '../../network/model';
import { getAnalyticsElement } from './deviceAnalytics';
import {
  getConflictingDowntimeSchedules,
  getDevicePriorityDuration,
  getDropdownItems,
  getMaxPrioritisationDuration,
  getPrioritiseUntilTime,
} from './durations';
import { decideManageVariant } from './manage/manageVariants';

const mondayNight = new Date(2026, 0, 5, 22, 0);
const endIn = (minutes?: number) =>
  minutes === undefined ? undefined : addMinutes(mondayNight, minutes).toISOString();

test.each([
  // Minutes left, number of choices, hours chosen, minutes sent.
  [undefined, 8, 2, 120],
  [200, 4, 4, 440],
  [419, 1, 1, 479],
  [420, 1, 1, 480],
  [450, 0, 1, 480],
  [600, 0, 1, 480],
  [-180, 8, 1, 60],
])(
  '%s minutes left allow %i choices, and choosing %i hours sends %i minutes',
  (left, choices, hours, sent) => {
    const allowed = getMaxPrioritisationDuration(8, endIn(left), mondayNight);
    expect(getDropdownItems(allowed)).toHaveLength(choices);
    expect(getDevicePriorityDuration(hours, endIn(left), mondayNight)).toBe(sent);
  },
);

test.each([
  [new Date(2026, 0, 5, 23, 10), '0:10 tomorrow'],
  [new Date(2026, 0, 5, 8, 0), '09:00'],
])('one hour after %s is shown as "%s", whatever the current date is', (base, text) => {
  expect(getPrioritiseUntilTime(base, 1)).toBe(text);
});

test('one hour after an end time tomorrow is also shown as tomorrow', () => {
  const [end, today] = [new Date(2026, 0, 6, 1, 30), new Date(2026, 0, 5, 23, 10)];
  expect(getPrioritiseUntilTime(end, 1, today)).toBe('2:30 tomorrow');
});

test.each([
  ['a priority that ends before it', 'TUESDAY', 1, 2, undefined, 0],
  ['a priority that reaches it after midnight', 'TUESDAY', 1, 4, undefined, 1],
  ['an extension that reaches it', 'TUESDAY', 1, 2, 120, 1],
  ['a priority that ends the day before it', 'TUESDAY', 22, 4, undefined, 0],
  ['a current end time in the past', 'TUESDAY', 8, 1, -180, 0],
] as const)(
  'finds the conflicts between downtime and %s',
  (_, day, hour, hours, left, conflicts) => {
    const timeOfDayPeriod = { start: { hour, minute: 30 }, end: { hour: hour + 1, minute: 0 } };
    const schedules = new Schedules([{ reference: 'sleep', days: [day], timeOfDayPeriod }]);
    expect(getConflictingDowntimeSchedules(schedules, hours, endIn(left), mondayNight)?.size).toBe(
      conflicts,
    );
  },
);

test.each([
  [419, false, true, undefined],
  [420, true, false, 'over7hours'],
  [60, true, false, 'wiredConnection'],
  [60, false, false, 'offline'],
])(
  'with %i minutes left, wired %s and online %s, the reason not to extend is %s',
  (left, isWiredConnection, isOnline, reason) => {
    const device = { prioritisation: { endsAt: endIn(left) }, isWiredConnection, isOnline };
    expect(decideManageVariant(device, mondayNight).contentType).toBe(reason);
  },
);

test.each([
  [
    { type: 'LAPTOP', brand: 'Big Co', model: 'X-1' },
    false,
    false,
    'laptop-big_co-x_1-prioritize-device',
  ],
  [{ type: 'PHONE', brand: '' }, true, true, 'phone-<untitled>-<untitled>-wake-up-and-extend'],
])(
  'the analytics name for %j contains type, brand and model',
  (device, isPausedDevice, isExtendingPrioritisation, element) => {
    expect(getAnalyticsElement({ ...device, isPausedDevice, isExtendingPrioritisation })).toBe(
      element,
    );
  },
);
