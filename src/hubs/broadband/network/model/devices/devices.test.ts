import type { DeviceRecord, GroupRecord } from '../records';
import { Device } from './Device';
import { Devices } from './Devices';

const now = new Date(2026, 5, 15, 14, 35);
const inHours = (hours: number) => new Date(now.getTime() + hours * 3_600_000).toISOString();

const online: DeviceRecord = { connection: { status: 'ONLINE' }, isInternetActive: true };
const seen = (lastConnected: string): DeviceRecord => ({ connection: { lastConnected } });
const paused = (end?: string): DeviceRecord => ({ pause: { type: 'PAUSED', end } });
const prioritised = (endsAt?: string): DeviceRecord => ({
  prioritisation: { startedAt: inHours(-1), endsAt },
});
const asleep: GroupRecord = { reference: 'kids', pause: { type: 'DOWNTIME' } };
const story = {
  name: 'Zo\\u00eb time',
  isActive: true,
  timeOfDayPeriod: { end: { hour: 7, minute: 5 } },
};
const inDowntime: DeviceRecord = { group: { ...asleep, schedules: [story] } };

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each<[DeviceRecord, status: string, subtitle: string]>([
  [online, 'online', 'Connected to Café pod'],
  [{ ...online, isInternetActive: false }, 'online', 'Connected'],
  [seen(inHours(-0.5)), 'offline', 'Last connected at 14:05'],
  [seen('2026-06-14 23:00:00'), 'offline', 'Last connected yesterday'],
  [seen('2026-06-05T12:00'), 'offline', 'Last connected on 05/06'],
  [seen('2026-05-15T12:00'), 'offline', 'Last connected on 15/05'],
  [seen('2025-12-24T12:00'), 'offline', 'Last connected on 24/12/25'],
  [seen('never'), 'offline', 'Disconnected'],
  [{ ...online, ...paused(inHours(5)) }, 'paused-online', 'Paused until 19:35'],
  [paused(inHours(20)), 'paused-offline', 'Paused until 10:35'],
  [paused(inHours(30)), 'paused-offline', 'Paused until 20:35 tomorrow'],
  [paused(inHours(72)), 'paused-offline', 'Paused'],
  [{ ...online, ...paused(inHours(0)) }, 'online', 'Connected to Café pod'],
  [{ ...inDowntime, ...paused() }, 'paused-offline', 'Paused'],
  [{ ...inDowntime, ...prioritised(inHours(1)) }, 'downtime-offline', 'Zoë time until 07:05'],
  [{ group: asleep }, 'downtime-offline', 'Disconnected'],
  [
    { ...online, pause: asleep.pause, group: { ...inDowntime.group, pause: { type: 'PAUSED' } } },
    'downtime-online',
    'Zoë time until 07:05',
  ],
  [{ ...online, ...prioritised(inHours(1)) }, 'prioritised-online', 'Prioritised until 15:35'],
  [prioritised(inHours(18)), 'prioritised-offline', 'Prioritised until 8:35 tomorrow'],
  [{ ...online, ...prioritised(inHours(0)) }, 'online', 'Connected to Café pod'],
  [prioritised(), 'prioritised-offline', 'Prioritised'],
  [{ ...online, prioritisation: {} }, 'online', 'Connected to Café pod'],
])('the device %j is %s and shows "%s"', (record, status, subtitle) => {
  const device = new Devices([record], { defaultConnectionPoint: 'Caf\\u00e9 pod' }).first;
  expect([device?.status, device?.getConnectionSubtitleMessage(true, now)]).toEqual([
    status,
    subtitle,
  ]);
});

test('shows the connection type only while the device is online with internet access', () => {
  const wireless = (status: 'ONLINE' | 'OFFLINE', isInternetActive: boolean) =>
    new Device({ connection: { status, connectionType: 'WIRELESS' }, isInternetActive })
      .connectionType;
  expect(wireless('ONLINE', true)).toBe('Wireless');
  expect(wireless('ONLINE', false)).toBe('N/A');
  expect(wireless('OFFLINE', true)).toBe('N/A');
});

describe('orders', () => {
  const home: Record<string, DeviceRecord> = {
    'Never seen': {},
    Bravo: online,
    'Seen last week': seen(inHours(-170)),
    'Paused for long': paused(inHours(9)),
    'In downtime': inDowntime,
    alpha: online,
    'Seen yesterday': seen(inHours(-24)),
    'Paused shortly': paused(inHours(1)),
    'Paused until woken': { ...inDowntime, ...paused() },
    Prioritised: prioritised(inHours(1)),
  };
  const devices = Object.freeze(
    Object.entries(home).map(
      ([name, { connection, ...record }]) =>
        new Device({ ...record, name, connection: { ...connection, macAddress: name } }),
    ),
  );
  const names = (list: Device[]) => list.map(({ name }) => name);
  const sleeping = ['Paused until woken', 'Paused shortly', 'Paused for long', 'In downtime'];

  test('prioritised and paused devices come first, and the longest offline come last', () => {
    expect(names(Devices.sortAllDevices(devices))).toEqual([
      'Prioritised',
      ...sleeping,
      ...['alpha', 'Bravo', 'Seen yesterday', 'Seen last week', 'Never seen'],
    ]);
  });

  test('previously prioritised devices come first, and paused devices come last', () => {
    const log = ['Sold since', 'Seen yesterday', 'Bravo'];
    expect(names(Devices.sortPrioritisableDevices(devices, log))).toEqual([
      ...['Seen yesterday', 'Bravo', 'alpha', 'Never seen', 'Prioritised', 'Seen last week'],
      ...sleeping,
    ]);
  });
});

test('finds the device of a port rule, and can leave out the rules of one device', () => {
  const devices = new Devices([
    { reference: 'console', portForwardingRules: [{ reference: 'games' }] },
    null,
    { reference: 'camera', portForwardingRules: [{ reference: 'film' }] },
  ]);
  expect(devices.filteredPortForwardingRules('console')).toMatchObject([{ reference: 'film' }]);
  expect(devices.findDeviceByPortForwardingRule({ reference: 'film' })?.reference).toBe('camera');
});
