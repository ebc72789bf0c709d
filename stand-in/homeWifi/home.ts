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

// The stored state of a home. Values that depend on the current time are not stored but calculated
// for each response. Times are in epoch milliseconds.

export type Link = { isOnline: boolean; since: number };

/** Without an end, the pause lasts until the customer ends it. */
export type Pause = { end?: number };

export type Schedule = {
  reference: string;
  name: string;
  icon: BroadbandIconType;
  days: Day[];
  /** A function if the period follows the clock, so that it is in the same state at any hour. */
  timeOfDayPeriod: BroadbandTimeOfDayPeriod | (() => BroadbandTimeOfDayPeriod);
  wokenAt?: number;
};

export type Profile = {
  reference: string;
  name: string;
  icon?: BroadbandIconType;
  pause?: Pause;
  schedules: Schedule[];
};

/** What the platform detects from a device's traffic. */
export type Make = Pick<BroadbandDevice, 'type' | 'brand' | 'model' | 'operatingSystem'>;

type Member = {
  /** The MAC address. */
  reference: string;
  name: string;
  hostname: string;
  ipAddress: string;
  link: Link;
  /**
   * The Wi-Fi pod that the device or pod is connected to. If undefined, it is connected to the hub.
   */
  pod?: Pod;
  isWired?: boolean;
};

export type Pod = Member & {
  serialNumber: string;
  /** When a pod that has just been plugged in will be online. */
  onlineAt?: number;
  /** True if the pod's status was set through the control address and must not change by itself. */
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
  /**
   * Only for a hub that has not been set up: when the app first searched for the hub, and which
   * devices have yet to connect.
   */
  unboxing?: { soughtAt?: number; toJoin: Set<Device> };
  security: BroadbandAdvancedSecurityStatus;
  pods: Pod[];
  devices: Device[];
  profiles: Profile[];
  priority?: { device: Device; start: number; end: number };
  bands: BroadbandWirelessConfiguration[];
  /** When the customer switched the Wi-Fi off. Undefined while it is on. */
  wifiOffSince?: number;
  dmz: BroadbandDmz;
};

/** Returns an address in the home's network. The range is the same for every hub. */
export const inHomeNetwork = (host: number) => `192.168.0.${host}`;
