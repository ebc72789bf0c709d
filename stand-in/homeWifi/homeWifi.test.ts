import { readFileSync } from 'node:fs';
import type { BroadbandDevice, BroadbandWirelessInternetHub } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { createStandIn } from '../createStandIn';
import { ConnectionDropped } from '../faults';

const address = 'http://operator.test/stand-in';

// 4 January 2027 is a Monday.
const setClock = (day: number, hour: number, minute = 0) =>
  jest.spyOn(Date, 'now').mockReturnValue(on(day, hour, minute).getTime());
const on = (day: number, hour: number, minute = 0) => new Date(2027, 0, day, hour, minute);

beforeEach(() => setClock(4, 12));
afterEach(() => jest.restoreAllMocks());

/** Returns functions that send the app's own operations as this customer. */
function visit(customer: string) {
  const standIn = createStandIn();

  async function send(file: string, variables = {}, operationName?: string) {
    const query = readFileSync(`src/core/operations/homeWifi/${file}.graphql`, 'utf8');
    const response = await standIn.respond(
      new Request(`${address}/stub-gateway/graphql`, {
        method: 'POST',
        headers: { 'x-orvo-call-id': customer, 'content-type': 'application/json' },
        body: JSON.stringify({ query, variables, operationName }),
      }),
    );
    const { data, errors } = await response.json();
    if (errors) throw new Error(errors[0].message);
    return data.broadband;
  }
  const ask = async (...request: Parameters<typeof send>) =>
    (await send(...request)).wirelessInternetHub;

  async function look() {
    const hub: BroadbandWirelessInternetHub = await ask(
      'broadbandHub',
      {},
      'BroadbandHubWithWifiAmple',
    );
    const devices: BroadbandDevice[] = [hub, ...(hub.wirelessExtenders ?? [])].flatMap(
      (point) => point.devices ?? [],
    );
    const called = (wanted: string) => (thing: { name?: string | null }) =>
      decodeCorvUnicodeString(thing.name) === wanted;
    return {
      hub,
      devices,
      device: (name: string) => devices.find(called(name)),
      profile: (name: string) => hub.deviceGroups?.find(called(name)),
    };
  }

  return {
    standIn,
    send,
    ask,
    look,
    device: async (name: string) => (await look()).device(name),
    profile: async (name: string) => (await look()).profile(name),
    referenceOf: async (name: string) => (await look()).device(name)?.reference,
    arrange: (news: object) =>
      standIn.respond(
        new Request(`${address}/control/homes/${customer}`, {
          method: 'PUT',
          body: JSON.stringify(news),
        }),
      ),
  };
}

describe('the sample homes', () => {
  test.each([
    ['amara', true, 19, 3],
    ['niamh', true, 9, 0],
    ['carys', false, 4, 0],
    ['gwen', true, 250, 7],
  ])('%s: Wi-Fi pack %s, %i devices, %i profiles', async (customer, hasPack, size, profiles) => {
    const { send, look } = visit(customer);
    const { hub, devices } = await look();
    expect((await send('corvActivated')).entitlements.includes('MANAGE_GROUPS')).toBe(hasPack);
    expect(new Set(devices.map(({ reference }) => reference)).size).toBe(size);
    expect(hub.deviceGroups).toHaveLength(profiles);
  });

  test('at any hour, Amara has a profile in each state and downtime that is about to begin', async () => {
    const { look } = visit('amara');
    for (let hour = 0; hour < 24; hour++) {
      setClock(5, hour, 30);
      const profiles = (await look()).hub.deviceGroups;
      expect(profiles?.map(({ pause }) => pause?.type)).toEqual(['NONE', 'PAUSED', 'DOWNTIME']);
      expect(profiles?.[0]?.schedules?.[0]?.timeOfDayPeriod?.start?.hour).toBe((hour + 2) % 24);
    }
  });

  test.each([
    ['pauseDeviceDuration', { id: 'any' }],
    ['prioritiseDevice', { reference: 'any', durationInMinutes: 60 }],
    ['createDeviceGroup', { name: 'Kids', icon: '' }],
    ['wakeupProfileFromDowntime', { reference: 'any' }],
  ])('rejects the change %s without the Wi-Fi pack', async (change, variables) => {
    await expect(visit('carys').ask(change, variables)).rejects.toThrow('pack');
  });

  test('an offline hub rejects changes until it is online again', async () => {
    const { ask, arrange, referenceOf, device } = visit('carys');
    const renaming = { reference: await referenceOf('Laptop'), name: 'Old laptop' };
    await arrange({ status: 'OFFLINE' });
    await expect(ask('deviceRename', renaming)).rejects.toThrow('cannot be reached');
    await arrange({ status: 'ONLINE' });
    await ask('deviceRename', renaming);
    expect(await device('Old laptop')).toBeDefined();
  });

  test('the platform has no data for older hubs', async () => {
    const { send } = visit('owen');
    expect(await send('corvActivated')).toBeNull();
    await expect(send('forgetDevice', { id: 'any' })).rejects.toThrow('does not manage');
  });
});

describe('pods', () => {
  test.each([
    ['AS00000000', 'another account'],
    ['AS71A20C4F', 'already registered'],
  ])('rejects the serial number %s', async (serialNumber, reason) => {
    await expect(visit('amara').ask('registerPodSerialNumber', { serialNumber })).rejects.toThrow(
      reason,
    );
  });

  test('a search brings a pod online, unless the control address has set it to offline', async () => {
    const { ask, look, arrange } = visit('amara');
    const statuses = async () =>
      (await look()).hub.wirelessExtenders?.map(({ connection }) => connection?.status);
    await ask('registerPodSerialNumber', { serialNumber: 'AS71A20E93' });
    await arrange({ pods: { 'Garden room': 'OFFLINE' } });

    setClock(4, 13);
    await ask('registeredPods');
    expect(await statuses()).toEqual(['ONLINE', 'OFFLINE', 'OFFLINE']);
    setClock(4, 13, 1);
    expect(await statuses()).toEqual(['ONLINE', 'OFFLINE', 'ONLINE']);
  });
});

describe('devices', () => {
  test('a new name is sent in escaped form, and decodes to what was typed', async () => {
    const { ask, referenceOf, device } = visit('amara');
    const name = 'Café \\n 🎮';
    await ask('deviceRename', { reference: await referenceOf('Printer'), name });
    expect((await device(name))?.name).toBe('Caf\\u00e9 \\u005cn \\ud83c\\udfae');
  });

  test('a pause ends after its duration or when the customer ends it', async () => {
    const { ask, referenceOf, device } = visit('niamh');
    const id = await referenceOf('Attic TV');
    await ask('pauseDeviceDuration', { id, duration: 'PT1H5M' });
    expect(await device('Attic TV')).toMatchObject({
      pause: { type: 'PAUSED', end: on(4, 13, 5).toISOString() },
      isInternetActive: false,
    });
    setClock(4, 13, 5);
    expect((await device('Attic TV'))?.pause?.type).toBe('NONE');

    await ask('pauseDeviceDuration', { id });
    setClock(20, 12);
    expect((await device('Attic TV'))?.pause).toEqual({ type: 'PAUSED', end: null });
    await ask('unpauseDevice', { id });
    expect((await device('Attic TV'))?.pause?.type).toBe('NONE');
    await expect(ask('pauseDeviceDuration', { id, duration: 'PT0H0M' })).rejects.toThrow(
      'Invalid duration',
    );
  });

  test('one device at a time has priority, until that expires or is ended', async () => {
    const { ask, referenceOf, look } = visit('amara');
    const first = async () =>
      (await look()).devices.filter(({ prioritisation }) => prioritisation).map(({ name }) => name);
    const reference = await referenceOf('Kitchen tablet');

    await ask('unprioritiseDevice', { reference });
    expect(await first()).toEqual(['Work laptop']);
    await ask('prioritiseDevice', { reference, durationInMinutes: 60 });
    expect(await first()).toEqual(['Kitchen tablet']);
    setClock(4, 13);
    expect(await first()).toEqual([]);
    await ask('prioritiseDevice', { reference, durationInMinutes: 60 });
    await ask('unprioritiseDevice', { reference });
    expect(await first()).toEqual([]);
  });

  test('a forgotten device is listed again once it connects', async () => {
    const { ask, referenceOf, device, arrange } = visit('amara');
    const id = await referenceOf('Games console');
    await ask('forgetDevice', { id });
    expect(await device('Games console')).toBeUndefined();
    await arrange({ devices: { 'Games console': 'ONLINE' } });
    expect((await device('Games console'))?.connection?.status).toBe('ONLINE');
    await expect(ask('forgetDevice', { id })).rejects.toThrow('connected');
  });

  test('if a hub or pod is offline, so is everything connected to it', async () => {
    const { look, arrange } = visit('gwen');
    const online = async () =>
      (await look()).devices.filter(({ connection }) => connection?.status === 'ONLINE');
    const before = await online();
    await arrange({ pods: { 'First floor': 'OFFLINE' } });
    expect(await online()).toEqual(
      (await look()).hub.devices?.filter(({ isInternetActive }) => isInternetActive),
    );
    await arrange({ status: 'OFFLINE' });
    expect(await online()).toEqual([]);
    await arrange({ status: 'ONLINE', pods: { 'First floor': 'ONLINE' } });
    expect(await online()).toEqual(before);
  });

  test('returns the signal strength and threats of devices on the hub', async () => {
    const { ask, referenceOf } = visit('niamh');
    const { devices } = await ask('deviceSignalStrength', {
      deviceMacAddress: await referenceOf('Attic TV'),
    });
    expect(devices).toMatchObject([{ signalStrength: { isSignalWeak: true } }]);
    const threats = (await ask('corvAdvancedSecurity')).devices.flatMap(
      ({ threats }: BroadbandDevice) => threats,
    );
    expect(threats).toEqual([{ isThreatResolved: false }]);
  });
});

describe('profiles', () => {
  test('a device has at most one profile, and is paused with it', async () => {
    const { ask, referenceOf, device, profile } = visit('amara');
    const deviceReferences = [await referenceOf('Tobi’s tablet')];
    const tablet = async () => {
      const found = await device('Tobi’s tablet');
      return [found?.group?.name, found?.pause?.type];
    };
    expect(await tablet()).toEqual(['Tobi', 'PAUSED']);

    const created = await ask('createDeviceGroup', { name: 'Kids', icon: '', deviceReferences });
    const { reference } = created.createDeviceGroup;
    await ask('editProfile', {
      editProfileInput: { reference, name: 'Twins', icon: { iconReference: 'GROUP_AVATAR_2' } },
    });
    await ask('removeDevicesFromProfile', {
      reference: (await profile('Tobi'))?.reference,
      deviceReferences,
    });
    expect(await tablet()).toEqual(['Twins', 'NONE']);

    await ask('pauseDeviceGroupDuration', { id: reference, duration: 'PT30M' });
    expect(await tablet()).toEqual(['Twins', 'PAUSED']);
    await ask('removeDevicesFromProfile', { reference, deviceReferences });
    expect(await tablet()).toEqual([undefined, 'NONE']);
    await ask('addDeviceToProfile', { reference, deviceReferences });
    expect(await tablet()).toEqual(['Twins', 'PAUSED']);
    await ask('unpauseDeviceProfile', { reference });
    expect(await tablet()).toEqual(['Twins', 'NONE']);

    await ask('deleteDeviceGroups', { references: [reference] });
    expect(await tablet()).toEqual([undefined, 'NONE']);
    expect(await profile('Twins')).toBeUndefined();
  });

  test('downtime runs past midnight and, if ended early, resumes at its next start', async () => {
    const { ask, device, profile } = visit('gwen');
    const reference = (await profile('Gwen'))?.reference;
    const pause = async () => (await device('Gwen’s phone'))?.pause;
    const bedtime = {
      name: 'Bedtime',
      icon: { iconReference: 'DOWNTIME_AVATAR_4' },
      days: ['MONDAY', 'TUESDAY'],
      timeOfDayPeriod: { start: { hour: 22, minute: 30 }, end: { hour: 7, minute: 0 } },
    };
    const created = await ask('createDowntimeSchedule', { reference, schedules: [bedtime] });
    const schedule = created.deviceGroups.createSchedule[0].reference;

    setClock(4, 6);
    expect((await pause())?.type).toBe('NONE');
    setClock(5, 6);
    expect(await pause()).toEqual({ type: 'DOWNTIME', end: on(5, 7).toISOString() });
    await ask('wakeupProfileFromDowntime', { reference });
    expect(await profile('Gwen')).toMatchObject({
      pause: { type: 'NONE' },
      schedules: [{ isActive: false }],
    });
    setClock(5, 22, 30);
    expect((await pause())?.type).toBe('DOWNTIME');

    await ask('editDeviceProfileDowntime', {
      reference: schedule,
      groupReference: reference,
      newSchedule: { ...bedtime, days: ['FRIDAY'] },
    });
    expect((await pause())?.type).toBe('NONE');
    await ask('deleteDownTimeSchedule', { references: [schedule] });
    expect((await profile('Gwen'))?.schedules).toEqual([]);
  });
});

describe('the network', () => {
  test('each band keeps its own settings, even if the response is lost', async () => {
    const { ask, standIn } = visit('niamh');
    const bands = async () => (await ask('wirelessConfigurations')).wirelessConfigurations;
    const [slow, fast, fastest] = await bands();
    const renamed = { ...slow, ssid: 'Quayside' };
    const secured = { ...fast, securityLevel: 'WPA3_T' };

    await ask('updateSecurityLevel', { newConfig: [secured] });
    standIn.faults.set('stub-gateway', { dropAnswer: true, times: 1 });
    await expect(ask('editWiFiSsidPassword', { newConfig: [renamed] })).rejects.toThrow(
      ConnectionDropped,
    );
    expect(await bands()).toEqual([renamed, secured, fastest]);
  });

  test('the DMZ keeps its address while it is off', async () => {
    const { ask } = visit('niamh');
    await expect(ask('toggleDmz', { isEnabled: true, ipAddress: '.50' })).rejects.toThrow(
      'address',
    );
    await ask('toggleDmz', { isEnabled: true, ipAddress: '192.168.0.7' });
    await ask('toggleDmz', { isEnabled: false });
    expect((await ask('dmz')).dmz).toEqual({ isEnabled: false, ipAddress: '192.168.0.7' });
  });

  test('the filter for port rules applies to the devices on the hub, but not to pods', async () => {
    const { ask, referenceOf, look } = visit('amara');
    const rules = [
      { protocol: 'TCP', startPort: 631, endPort: 631 },
      { protocol: 'UDP', startPort: 9100, endPort: 9102 },
    ];
    await ask('setPortForwardingRules', { reference: await referenceOf('Printer'), rules });
    await ask('deletePortForwardingRules', { reference: await referenceOf('Games console') });

    const filtered = await ask('portForwardingRules', { hasPortForwardingRules: true });
    const all = await ask('portForwardingRules', { hasPortForwardingRules: false });
    expect(filtered.devices).toMatchObject([
      { name: 'Printer', portForwardingRules: [{ isPortRange: false }, { isPortRange: true }] },
    ]);
    expect(all.devices.length).toBe((await look()).hub.devices?.length);
    expect(filtered.wirelessExtenders).toEqual(all.wirelessExtenders);
  });
});
