import { getAvatarUriByIconType, getScheduleIconByIconType } from '../avatars';
import type { DeviceRecord, GroupRecord } from '../records';
import { Groups } from './Groups';

const bedtime = {
  name: 'Bedtime',
  isActive: true,
  timeOfDayPeriod: { end: { hour: 7, minute: 5 } },
};
const device = (status: 'ONLINE' | 'OFFLINE', reference = 'kids'): DeviceRecord => ({
  group: { reference },
  connection: { status },
});

test.each<[subtitle: string, GroupRecord, onPod: DeviceRecord[]]>([
  ['No devices assigned', {}, []],
  ['0 devices connected', {}, [device('OFFLINE')]],
  ['1 device connected', { pause: { type: 'DOWNTIME' } }, [device('ONLINE'), device('OFFLINE')]],
  ['1 device connected', { schedules: [bedtime] }, [device('ONLINE')]],
  ['Bedtime until 07:05', { pause: { type: 'DOWNTIME' }, schedules: [bedtime] }, []],
  ['All devices paused', { pause: { type: 'PAUSED' }, schedules: [bedtime] }, []],
])('a profile shows "%s"', (subtitle, group, onPod) => {
  const hub = { devices: [device('ONLINE', 'parents')], wirelessExtenders: [{ devices: onPod }] };
  expect(new Groups([{ ...group, reference: 'kids' }], hub).first?.subtitle).toBe(subtitle);
});

test('a paused profile has its dot, also while one of its devices is awake', () => {
  const awake = { ...device('ONLINE'), isInternetActive: true };
  const paused = { ...awake, pause: { type: 'PAUSED' } as const };
  const records = [{ reference: 'kids', pause: paused.pause }];
  const look = (devices: DeviceRecord[]) => {
    const { subtitle, dotStatus } = new Groups(records, { devices }).all[0] ?? {};
    return [subtitle, dotStatus];
  };
  expect(look([paused, awake])).toEqual(['Paused', 'paused-online']);
  expect(look([paused, device('OFFLINE')])).toEqual(['All devices paused', 'paused-online']);
});

test('paused profiles come first, then those in downtime, each sorted by when they end', () => {
  jest.useFakeTimers({ now: new Date('2026-06-15T18:00:00Z') });
  const { all } = new Groups([
    { name: 'F' },
    { name: 'E' },
    { name: 'D', pause: { type: 'DOWNTIME', end: '2026-06-15T21:00:00Z' } },
    { name: 'C', pause: { type: 'DOWNTIME', end: '2026-06-15T19:00:00Z' } },
    { name: 'B', pause: { type: 'PAUSED', end: '2026-06-15T20:00:00Z' } },
    { name: 'A', pause: { type: 'PAUSED' } },
  ]);
  expect(Groups.sortProfilesByStatus(all).map(({ name }) => name)).toEqual([...'ABCDFE']);
  jest.setSystemTime(new Date('2026-06-15T20:30:00Z'));
  expect(Groups.sortProfilesByStatus(all).map(({ name }) => name)).toEqual([...'ADFECB']);
  jest.useRealTimers();
});

test('a profile stays in the list, as a paused one, if the platform sends an unknown kind of pause', () => {
  const pause = JSON.parse('{ "type": "HOLIDAY" }');
  const { all } = new Groups([{ name: 'A' }, { name: 'B', pause }]);
  expect(Groups.sortProfilesByStatus(all).map(({ name }) => name)).toEqual(['B', 'A']);
  expect(all.map(({ status }) => status)).toEqual([undefined, 'paused']);
});

test('finds an existing name regardless of case, escaped characters and surrounding spaces', () => {
  const groups = new Groups([{ name: 'Kids' }, { name: 'Zo\\u00eb' }]);
  const names = [' kids ', 'Kid', 'ZOË'];
  expect(names.filter((name) => groups.isExistingGroupName(name))).toEqual([' kids ', 'ZOË']);
});

test('replaces an unknown avatar with the first one for a profile, and with none for a schedule', () => {
  expect(getAvatarUriByIconType('GENERIC')).toBe('cms:zuviz3.corv.avatar.avatar1');
  expect(getScheduleIconByIconType({ iconReference: 'GENERIC' })).toBeUndefined();
  expect(getScheduleIconByIconType({})).toBe('cms:zuviz3.corv.avatar.donotdisturb');
});
