import type * as Gateway from 'core/gateway/schema';

export type Maybe<T> = T | null | undefined;
export type List<T> = readonly Maybe<T>[];

/** Each query requests only some of a record's fields, so any of them may be absent. */
type Sent<Value> = Value extends readonly (infer Item)[]
  ? List<Sent<Item>>
  : Value extends object
    ? { [Field in keyof Value]?: Sent<Value[Field]> | null }
    : Value;

// The records that the home Wi-Fi platform sends.

export type HubRecord = Sent<Gateway.BroadbandWirelessInternetHub>;
export type HardwareRecord = Sent<Gateway.BroadbandHardwareDetails>;
export type DmzRecord = Sent<Gateway.BroadbandDmz>;
export type ExtenderRecord = Sent<Gateway.BroadbandWirelessExtender>;
export type ConnectionPointRecord = Sent<Gateway.BroadbandWirelessExtenderConnectionPoint>;

export type DeviceRecord = Sent<Gateway.BroadbandDevice>;
export type ConnectionRecord = Sent<Gateway.BroadbandLanDetails>;
export type PrioritisationRecord = Sent<Gateway.BroadbandPrioritisation>;
export type PortRuleRecord = Sent<Gateway.BroadbandPortForwardingRule>;

export type GroupRecord = Sent<Gateway.BroadbandDeviceGroup>;
export type PauseRecord = Sent<Gateway.BroadbandPause>;
export type IconRecord = Sent<Gateway.BroadbandIcon>;
export type ScheduleRecord = Sent<Gateway.BroadbandDowntimeSchedule>;
export type PeriodRecord = Sent<Gateway.BroadbandTimeOfDayPeriod>;
export type TimeOfDayRecord = Sent<Gateway.BroadbandTimeOfDay>;
