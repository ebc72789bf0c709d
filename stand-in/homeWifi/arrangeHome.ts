import type { BroadbandConnectionStatus } from 'core/gateway/schema';
import type { Home, Link } from './home';
import { followUnboxing } from './unboxing';

type StatusByName = Record<string, BroadbandConnectionStatus>;

/** What happens in a home without the app: things are plugged in, switched off or carried away. */
export type Arrangement = Partial<
  Pick<Home, 'isActivated' | 'isFirmwareSupported' | 'security'>
> & {
  /** Of the hub. */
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
  if (!thing) throw new Error(`Nothing in this home is called ${wanted}`);
  return thing;
}

export function arrangeHome(
  home: Home | undefined,
  { status, devices = {}, pods = {}, ...facts }: Arrangement,
) {
  if (!home) throw new Error('This customer has no home WiFi');
  // What is arranged stays so: from here on the hub does nothing by itself.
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
