import type { ConnectionPointRecord, DeviceRecord } from '../records';
import { Hub } from './Hub';

const device = (name: string, group?: string, status: 'ONLINE' | 'OFFLINE' = 'ONLINE') =>
  ({
    name,
    isInternetActive: status === 'ONLINE',
    connection: { status },
    group: group ? { reference: group } : null,
  }) satisfies DeviceRecord;

test('an empty response gives a hub with default values', () => {
  expect(new Hub({})).toMatchObject({
    hubName: undefined,
    connectionPointName: 'Wireless Gateway',
    connectionDisplayStatus: 'Offline',
    isOffline: false,
    allDevices: [],
    networkId: [],
    dmz: { isEnabled: false, hostId: '' },
  });
});

test('devices have the name of the hub or pod that they are connected to', () => {
  const hub = new Hub({
    name: 'Home',
    hardwareDetails: { modelName: 'HOMEHUBNOVA' },
    devices: [device('TV'), device('Printer', undefined, 'OFFLINE')],
    wirelessExtenders: [
      { name: 'Loft', devices: [device('Laptop')] },
      { devices: [device('Watch')] },
    ],
  });
  expect(hub.allDevices.map((each) => [each.connectedTo, each.isConnectedToExtender])).toEqual([
    ['Orvo Ample Hub', false],
    ['N/A', false],
    ['Loft', true],
    ['Wireless Extender', true],
  ]);
});

test.each<[model: string, ConnectionPointRecord, connectedTo: string]>([
  ['ZTR40', { type: 'HUB' }, 'Orvo Velocor+ Hub'],
  ['ZTR40', { type: 'EXTENDER', extender: { name: 'Pod 1' } }, 'Pod 1'],
  ['ZTR40', { type: 'EXTENDER' }, 'Wireless Extender'],
  ['HOMEHUBNOVA', { type: 'EXTENDER', extender: { name: 'Pod 1' } }, 'Orvo Ample Hub'],
])('with a %s, a pod connected to %j shows %s', (modelName, connectionPoint, connectedTo) => {
  const hub = new Hub({ hardwareDetails: { modelName }, wirelessExtenders: [{ connectionPoint }] });
  expect(hub.extenders.first?.connectedTo).toBe(connectedTo);
});

test('lists a profile’s own devices before unassigned ones, and those of other profiles separately', () => {
  const hub = new Hub({
    devices: [device('B', 'kids', 'OFFLINE'), device('A'), device('Z', 'gran')],
    wirelessExtenders: [{ devices: [device('C', 'kids'), device('Y', 'gran', 'OFFLINE')] }],
  });
  const names = (devices: { name: string }[]) => devices.map(({ name }) => name).join('');
  expect(names(hub.getDevicesByGroupReferenceOrUnassigned('kids'))).toBe('CBA');
  expect(names(hub.getDevicesAssignedToOtherProfiles('kids'))).toBe('YZ');
});

test('creates addresses within the hub’s network', () => {
  const hub = new Hub({ ipAddress: '192.168.0.1', dmz: { ipAddress: '192.168.0.10' } });
  expect([hub.hostId, hub.dmz.hostId]).toEqual(['1', '10']);
  expect(hub.createNetworkIpAddress(20)).toBe('192.168.0.20');
});

test('finds a device by its MAC address even if only its reference contains it', () => {
  const hub = new Hub({ devices: [{ reference: 'first' }, { reference: 'second' }] });
  expect(hub.findDeviceByMacAddress('second')?.reference).toBe('second');
});
