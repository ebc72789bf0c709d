import type {
  BroadbandConnectionStatus,
  BroadbandDeviceType,
  BroadbandIconType,
  BroadbandPauseType,
  BroadbandPortForwardingProtocol,
  BroadbandWirelessExtenderConnectionPointType,
  Day,
  LanConnectionType,
} from 'core/gateway/schema';

// The records that the home Wi-Fi platform sends. Each query requests only some of the fields, so
// any field may be absent.

export type Maybe<T> = T | null | undefined;
export type List<T> = readonly Maybe<T>[];
type Sent<Fields> = { [Field in keyof Fields]?: Fields[Field] | null };

export type TimeOfDayRecord = Sent<{ hour: number; minute: number }>;
export type PeriodRecord = Sent<{ start: TimeOfDayRecord; end: TimeOfDayRecord }>;
export type IconRecord = Sent<{ reference: BroadbandIconType }>;
export type PauseRecord = Sent<{ type: BroadbandPauseType; end: string }>;
export type PrioritisationRecord = Sent<{ startedAt: string; endsAt: string }>;
export type DmzRecord = Sent<{ ipAddress: string; isEnabled: boolean }>;

export type ScheduleRecord = Sent<{
  reference: string;
  name: string;
  days: List<Day>;
  icon: IconRecord;
  timeOfDayPeriod: PeriodRecord;
  isActive: boolean;
}>;

export type GroupRecord = Sent<{
  reference: string;
  name: string;
  pause: PauseRecord;
  icon: IconRecord;
  schedules: List<ScheduleRecord>;
}>;

export type PortRuleRecord = Sent<{
  reference: string;
  protocol: BroadbandPortForwardingProtocol;
  startPort: number;
  endPort: number;
  isPortRange: boolean;
}>;

export type ConnectionRecord = Sent<{
  connectionType: LanConnectionType;
  hostname: string;
  ipAddress: string;
  lastConnected: string;
  macAddress: string;
  status: BroadbandConnectionStatus;
}>;

export type DeviceRecord = Sent<{
  reference: string;
  name: string;
  type: BroadbandDeviceType;
  brand: string;
  model: string;
  operatingSystem: string;
  isInternetActive: boolean;
  connection: ConnectionRecord;
  pause: PauseRecord;
  group: GroupRecord;
  portForwardingRules: List<PortRuleRecord>;
  isPrioritisableType: boolean;
  prioritisation: PrioritisationRecord;
}>;

export type HardwareRecord = Sent<{
  serialNumber: string;
  vendor: string;
  modelName: string;
  hardwareVersion: string;
  firmwareVersion: string;
  isFirmwareSupported: boolean;
}>;

export type ConnectionPointRecord = Sent<{
  type: BroadbandWirelessExtenderConnectionPointType;
  extender: Sent<{ name: string }>;
}>;

export type ExtenderRecord = Sent<{
  name: string;
  reference: string;
  connection: ConnectionRecord;
  hardwareDetails: HardwareRecord;
  connectionPoint: ConnectionPointRecord;
  devices: List<DeviceRecord>;
  hasPreviouslyConnected: boolean;
}>;

export type HubRecord = Sent<{
  name: string;
  hardwareDetails: HardwareRecord;
  status: BroadbandConnectionStatus;
  macAddress: string;
  devices: List<DeviceRecord>;
  deviceGroups: List<GroupRecord>;
  wirelessExtenders: List<ExtenderRecord>;
  ipAddress: string;
  dmz: DmzRecord;
  dhcp: Sent<{ start: string; end: string }>;
  hasPreviouslyConnected: boolean;
}>;
