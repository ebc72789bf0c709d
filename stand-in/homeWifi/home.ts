import type {
  BroadbandAdvancedSecurityStatus,
  BroadbandDevice,
  BroadbandDmz,
  BroadbandIconType,
  BroadbandPortForwardingRule,
  BroadbandThreat,
  BroadbandTimeOfDayPeriod,
  BroadbandWirelessConfiguration,
  Day,
} from 'core/gateway/schema';

// What the platform remembers of a home. Whatever depends on the time of asking is not stored here
// but worked out for each answer. Instants are epoch milliseconds.

export type Link = { isOnline: boolean; since: number };

/** Without an end it lasts until it is woken. */
export type Pause = { end?: number };

export type Schedule = {
  reference: string;
  name: string;
  icon: BroadbandIconType;
  days: Day[];
  /** Without one it is always about to begin, so that the warning of it can be seen at any hour. */
  timeOfDayPeriod?: BroadbandTimeOfDayPeriod;
  wokenAt?: number;
};

export type Profile = {
  reference: string;
  name: string;
  icon?: BroadbandIconType;
  pause?: Pause;
  schedules: Schedule[];
};

/** What the platform can tell of a device from its traffic. */
export type Make = Pick<BroadbandDevice, 'type' | 'brand' | 'model' | 'operatingSystem'>;

type Member = {
  /** Its MAC address. */
  reference: string;
  name: string;
  hostname: string;
  ipAddress: string;
  link: Link;
  /** The pod that it hangs on; the others hang on the hub. */
  pod?: Pod;
  isWired?: boolean;
};

export type Pod = Member & {
  serialNumber: string;
  /** It has been plugged in, and is starting. */
  onlineAt?: number;
  /** Its state was set from outside, and stays so. */
  isArranged?: boolean;
};

export type Device = Member & {
  make: Make;
  profile?: Profile;
  pause?: Pause;
  isSignalWeak?: boolean;
  isForgotten?: boolean;
  threats: BroadbandThreat[];
  rules: BroadbandPortForwardingRule[];
};

export type Home = {
  macAddress: string;
  link: Link;
  isActivated: boolean;
  isFirmwareSupported: boolean;
  /** Of a hub that came in a box: when it was first looked for, and who has yet to join it. */
  unboxing?: { soughtAt?: number; toJoin: Set<Device> };
  security: BroadbandAdvancedSecurityStatus;
  pods: Pod[];
  devices: Device[];
  profiles: Profile[];
  priority?: { device: Device; start: number; end: number };
  bands: BroadbandWirelessConfiguration[];
  dmz: BroadbandDmz;
};

/** Every hub leaves the factory with the same addresses. */
export const inHomeNetwork = (host: number) => `192.168.0.${host}`;
