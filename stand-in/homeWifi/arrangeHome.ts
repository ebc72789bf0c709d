import type { BroadbandConnectionStatus } from 'core/gateway/schema';
import type { Home, Link } from './home';
import { followUnboxing } from './unboxing';

type StatusByName = Record<string, BroadbandConnectionStatus>;

/**
 * Simulates what happens in the home itself, such as a device that is plugged in or switched off.
 */
export type Arrangement = Partial<
  Pick<Home, 'isActivated' | 'isFirmwareSupported' | 'security'>
> & {
  /** The status of the hub. */
  status?: BroadbandConnectionStatus;
  devices?: StatusByName;
  pods?: StatusByName;
};

function connect(thing: { link: Link }, status: BroadbandConnectionStatus) {
  const isOnline = status === 'ONLINE';
  if (thing.link.isOnline !== isOnline) thing.link = { isOnline, since: Date.now() };
}

function findByName<Thing extends { name: string }>(things: Thing[], wanted: string) {
  const thing = things.find(({ name }) => name === wanted);
  if (!thing) throw new Error(`No device or pod in this home is called ${wanted}`);
  return thing;
}

export function arrangeHome(
  home: Home | undefined,
  { status, devices = {}, pods = {}, ...facts }: Arrangement,
) {
  if (!home) throw new Error('This customer has no home Wi-Fi');
  // Apply the progress of the simulated hub set-up so far. If this call sets the hub's status or
  // activation, end the simulation, because it would overwrite them.
  followUnboxing(home);
  if (status || facts.isActivated !== undefined) home.unboxing = undefined;
  Object.assign(home, facts);
  if (status) connect(home, status);
  for (const [name, status] of Object.entries(pods)) {
    const pod = Object.assign(findByName(home.pods, name), {
      isArranged: true,
      onlineAt: undefined,
    });
    connect(pod, status);
  }
  for (const [name, status] of Object.entries(devices)) {
    const device = findByName(home.devices, name);
    connect(device, status);
    home.unboxing?.toJoin.delete(device);
    if (device.link.isOnline) device.isForgotten = false;
  }
}
