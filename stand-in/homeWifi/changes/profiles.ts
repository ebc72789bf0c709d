import { randomUUID } from 'node:crypto';
import {
  BroadbandIconType,
  type BroadbandHubMutationsCreateDeviceGroupArgs as Creating,
  type BroadbandDeviceGroupMutationsDeleteArgs as Deleting,
  type BroadbandDeviceGroupMutationsEditArgs as Editing,
  type BroadbandDeviceGroupMutationsAddDevicesArgs as Moving,
  type BroadbandDeviceGroupMutationsPauseArgs as Pausing,
} from 'core/gateway/schema';
import { isRunning } from '../clock';
import type { Device, Home, Pause, Profile } from '../home';
import { describeProfile } from '../responses';
import { checkName, findDevice, findIn, pauseFor } from './checks';

/**
 * Changes a device's profile. A pause of the old profile ends, but the device's own pause stays.
 */
export function assign(device: Device, profile?: Profile) {
  if (device.pause === device.profile?.pause) device.pause = undefined;
  device.profile = profile;
  if (isRunning(profile?.pause)) device.pause = profile.pause;
}

const findDevices = (home: Home, references: Moving['deviceReferences']) =>
  references?.map((reference) => findDevice(home, reference)) ?? [];

export function createProfile(home: Home, { name, icon, deviceReferences }: Creating) {
  const profile: Profile = {
    reference: randomUUID(),
    name: checkName(name),
    icon: Object.values(BroadbandIconType).find((known) => known === icon),
    schedules: [],
  };
  for (const device of findDevices(home, deviceReferences)) assign(device, profile);
  home.profiles.push(profile);
  return describeProfile(profile);
}

export function profileChanges(home: Home) {
  const find = (reference: string) => findIn(home.profiles, reference);
  const devicesOf = (profile: Profile) =>
    home.devices.filter((device) => device.profile === profile);

  function setPause(reference: string, pause?: Pause) {
    const profile = find(reference);
    for (const paused of [profile, ...devicesOf(profile)]) paused.pause = pause;
    return describeProfile(profile);
  }

  return {
    pause: ({ reference, duration }: Pausing) => setPause(reference, pauseFor(duration)).pause,
    unpause: ({ reference }: { reference: string }) => setPause(reference),

    edit({ updatedGroup: { reference, name, icon } }: Editing) {
      const profile = find(reference);
      profile.name = checkName(name ?? profile.name);
      profile.icon = icon?.iconReference ?? profile.icon;
      return describeProfile(profile);
    },

    delete({ references }: Deleting) {
      const deleted = references?.map(find) ?? [];
      for (const device of deleted.flatMap(devicesOf)) assign(device);
      home.profiles = home.profiles.filter((profile) => !deleted.includes(profile));
      return deleted.map(describeProfile);
    },

    addDevices({ reference, deviceReferences }: Moving) {
      const profile = find(reference);
      for (const device of findDevices(home, deviceReferences)) assign(device, profile);
      return describeProfile(profile);
    },

    removeDevices({ reference, deviceReferences }: Moving) {
      const profile = find(reference);
      for (const device of findDevices(home, deviceReferences)) {
        if (device.profile === profile) assign(device);
      }
      return describeProfile(profile);
    },
  };
}
