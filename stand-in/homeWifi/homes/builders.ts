import { createHash } from 'node:crypto';
import type {
  BroadbandIconType,
  BroadbandPortForwardingProtocol,
  BroadbandWirelessSecurityLevel,
  Day,
  WirelessBand,
} from 'core/gateway/schema';
import { createRule } from '../changes/devices';
import { assign } from '../changes/profiles';
import { hour, week } from '../clock';
import {
  type Device,
  type Home,
  inHomeNetwork,
  type Link,
  type Make,
  type Pod,
  type Profile,
  type Schedule,
} from '../home';

// Functions that build the sample homes.

const slug = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z0-9 -]/g, '')
    .replaceAll(' ', '-');

/**
 * Returns a MAC address derived from the device's name, so that links to the device still work
 * after a restart. No manufacturer uses the prefix "02".
 */
const macAddressOf = (name: string) =>
  `02${createHash('sha256').update(name).digest('hex').slice(0, 10)}`
    .toUpperCase()
    .replace(/..(?!$)/g, '$&:');

export const inHours = (hours: number) => Date.now() + hours * hour;

export const offlineFor = (hours: number): Link => ({ isOnline: false, since: inHours(-hours) });

const member = (name: string) => ({
  reference: macAddressOf(name),
  name,
  hostname: slug(name),
  // Assigned in `home`, because addresses are numbered within a home.
  ipAddress: '',
  link: { isOnline: true, since: inHours(-3) },
});

export const pod = (name: string, serialNumber: string, details?: Partial<Pod>): Pod => ({
  ...member(name),
  serialNumber,
  ...details,
});

export function device(name: string, make: Make, { profile, ...details }: Partial<Device> = {}) {
  const made: Device = { ...member(name), make, threats: [], rules: [], ...details };
  assign(made, profile);
  return made;
}

export const forward = (
  protocol: BroadbandPortForwardingProtocol,
  startPort: number,
  endPort = startPort,
) => createRule({ protocol, startPort, endPort });

const scheduleIcons = {
  study: 'DOWNTIME_AVATAR_1',
  meal: 'DOWNTIME_AVATAR_2',
  quiet: 'DOWNTIME_AVATAR_3',
  bed: 'DOWNTIME_AVATAR_4',
} as const;

export const schoolDays = week.slice(1, 6);

type Hours = [from: number, to: number];

const toPeriod = ([from, to]: Hours) => ({
  start: { hour: from, minute: 0 },
  end: { hour: to, minute: 0 },
});

/**
 * Returns a downtime schedule that begins and ends on the hour. If `hours` is a function, the
 * schedule follows the clock until the customer edits it or ends the downtime.
 */
export const downtime = (
  name: string,
  icon: keyof typeof scheduleIcons,
  hours: Hours | (() => Hours),
  days: Day[] = week,
): Schedule => ({
  reference: slug(name),
  name,
  icon: scheduleIcons[icon],
  days,
  timeOfDayPeriod: typeof hours === 'function' ? () => toPeriod(hours()) : toPeriod(hours),
});

const getHour = (hoursFromNow = 0) => new Date(inHours(hoursFromNow)).getHours();

/** Returns a schedule whose one hour of downtime is always one to two hours away. */
export const downtimeSoon = (name: string) =>
  downtime(name, 'quiet', () => {
    const from = getHour(2);
    // `getHour(3)` is the same hour if the clocks go back in between.
    return [from, (from + 1) % 24];
  });

/** Returns a schedule that is always active by day, for a few hours at a time. */
export const downtimeByDay = (name: string, { from, to }: { from: number; to: number }) =>
  downtime(name, 'study', () => {
    const hour = getHour();
    const isDay = from <= hour && hour < to;
    return isDay ? [Math.max(hour - 1, from), Math.min(hour + 2, to)] : [from, from + 3];
  });

export const profile = (
  name: string,
  icon: BroadbandIconType,
  { schedules = [], ...details }: Partial<Profile> = {},
): Profile => ({
  reference: `profile-${slug(name)}`,
  name,
  icon,
  schedules: schedules.map((schedule) => ({
    ...schedule,
    reference: `${slug(name)}-${schedule.reference}`,
  })),
  ...details,
});

type Wifi = {
  ssid: string;
  password: string;
  securityLevel: BroadbandWirelessSecurityLevel;
  has6Ghz?: boolean;
};

function bandsOf({ has6Ghz, ...wifi }: Wifi) {
  const on = (band: WirelessBand) => ({
    ...wifi,
    band,
    isEnabled: true,
    isBroadcastingEnabled: true,
  });
  // The 6 GHz band supports only WPA3.
  const sixGhz = { ...on('GHZ_6'), securityLevel: 'WPA3' } as const;
  return [on('GHZ_2_4'), on('GHZ_5'), ...(has6Ghz ? [sixGhz] : [])];
}

export function home({
  wifi,
  pods = [],
  devices = [],
  ...details
}: Partial<Home> & { wifi: Wifi }): Home {
  for (const [index, joined] of [...pods, ...devices].entries())
    joined.ipAddress = inHomeNetwork(index + 2);
  return {
    macAddress: macAddressOf(wifi.ssid),
    link: { isOnline: true, since: inHours(-72) },
    isActivated: true,
    isFirmwareSupported: true,
    security: 'DISABLED',
    pods,
    devices,
    profiles: [],
    bands: bandsOf(wifi),
    dmz: { isEnabled: false },
    ...details,
  };
}
