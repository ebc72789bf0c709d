import type {
  BroadbandDevice,
  BroadbandDeviceGroup,
  BroadbandDeviceType,
  BroadbandDowntimeSchedule,
  BroadbandLanDetails,
  BroadbandPause,
  BroadbandWirelessExtender,
} from 'core/gateway/schema';
import {
  currentDowntime,
  type PauseState,
  pauseStateOfDevice,
  pauseStateOfProfile,
  periodOf,
  runningPriority,
} from './clock';
import type { Device, Home, Link, Pod, Profile, Schedule } from './home';

// Converts the contents of a home to the platform's response format.

const prioritisableTypes: readonly BroadbandDeviceType[] = [
  'DESKTOP',
  'GAMES_CONSOLE',
  'LAPTOP',
  'PHONE',
  'SET_TOP_BOX',
  'STREAMING_DEVICE',
  'TABLET',
  'TV',
];

/**
 * Replaces non-ASCII characters with escape sequences, as in "Caf\u00e9". Backslashes are replaced
 * too, because they would otherwise look like the start of an escape sequence.
 */
const escaped = (name: string) =>
  name.replace(/[^ -~]|\\/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

const instant = (time?: number) => (time === undefined ? null : new Date(time).toISOString());

export const statusOf = ({ isOnline }: Link) => (isOnline ? 'ONLINE' : 'OFFLINE');

/**
 * Returns whether a device or pod is online, and since when. It is offline if the hub or pod that
 * it connects through is offline, or if it has no cable and the Wi-Fi is switched off.
 */
export function linkOf({ link, pod, isWired }: Device | Pod, home: Home): Link {
  const above = pod ? linkOf(pod, home) : home.link;
  if (!link.isOnline) return link;
  if (!above.isOnline) return above;
  const { wifiOffSince } = home;
  return wifiOffSince && !isWired ? { isOnline: false, since: wifiOffSince } : link;
}

function describeConnection(member: Device | Pod, home: Home): BroadbandLanDetails {
  const link = linkOf(member, home);
  return {
    status: statusOf(link),
    lastConnected: instant(link.since),
    connectionType: member.isWired ? 'WIRED' : 'WIRELESS',
    macAddress: member.reference,
    ipAddress: member.ipAddress,
    hostname: member.hostname,
  };
}

const describePause = ({ type, end }: PauseState): BroadbandPause => ({ type, end: instant(end) });

export function describeSchedule(schedule: Schedule): BroadbandDowntimeSchedule {
  const { start, end } = periodOf(schedule);
  return {
    reference: schedule.reference,
    name: escaped(schedule.name),
    icon: { reference: schedule.icon },
    days: schedule.days,
    timeOfDayPeriod: { start: { ...start, second: 0 }, end: { ...end, second: 0 } },
    isActive: currentDowntime(schedule) !== undefined,
  };
}

export function describeProfile(profile: Profile): BroadbandDeviceGroup {
  const pause = describePause(pauseStateOfProfile(profile));
  return {
    reference: profile.reference,
    name: escaped(profile.name),
    icon: profile.icon && { reference: profile.icon },
    pause,
    isInternetActive: pause.type === 'NONE',
    schedules: profile.schedules.map(describeSchedule),
  };
}

export function describeDevice(device: Device, home: Home): BroadbandDevice {
  const connection = describeConnection(device, home);
  const pause = describePause(pauseStateOfDevice(device));
  const priority = runningPriority(home, device);
  return {
    ...device.make,
    reference: device.reference,
    name: escaped(device.name),
    connection,
    isInternetActive: connection.status === 'ONLINE' && pause.type === 'NONE',
    group: device.profile && describeProfile(device.profile),
    pause,
    isPrioritisableType: prioritisableTypes.some((type) => type === device.make.type),
    prioritisation: priority && {
      startedAt: instant(priority.start),
      endsAt: instant(priority.end),
    },
    signalStrength: { isSignalWeak: device.isSignalWeak ?? false },
    threats: device.threats,
    portForwardingRules: device.rules,
  };
}

/** Returns the devices connected to a pod or, without one, to the hub itself. */
export const describeDevicesOn = (home: Home, pod?: Pod) =>
  home.devices
    .filter((device) => device.pod === pod && !device.isForgotten)
    .map((device) => describeDevice(device, home));

export function describePod(pod: Pod, home: Home): BroadbandWirelessExtender {
  return {
    reference: pod.reference,
    name: escaped(pod.name),
    connection: describeConnection(pod, home),
    hardwareDetails: { serialNumber: pod.serialNumber, firmwareVersion: '3.4.1' },
    connectionPoint: pod.pod
      ? { type: 'EXTENDER', extender: describePod(pod.pod, home) }
      : { type: 'HUB' },
    devices: describeDevicesOn(home, pod),
    hasPreviouslyConnected: true,
  };
}
