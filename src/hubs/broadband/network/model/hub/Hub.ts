import { hubDetails } from 'config/copy/homeWifi/devices';
import { BroadbandConnectionStatus } from 'core/gateway/schema';
import { Devices } from '../devices/Devices';
import { sortDeviceAlphabetically } from '../devices/deviceOrders';
import { Groups } from '../profiles/Groups';
import type { HubRecord, Maybe } from '../records';
import { describeConnection, toConnectionWord } from '../status';
import { Dmz, getHostId } from './Dmz';
import { Extenders } from './Extenders';
import { HardwareDetails } from './HardwareDetails';

/** The whole home network, built from one response. Never changed after that. */
export class Hub {
  readonly name?: string;
  readonly hardwareDetails: HardwareDetails;
  readonly status?: BroadbandConnectionStatus;
  readonly macAddress?: string;
  readonly groups: Groups;
  /** Devices connected directly to the hub. `allDevices` includes those connected to pods. */
  readonly devices: Devices;
  readonly extenders: Extenders;
  readonly ipAddress: string;
  readonly dmz: Dmz;
  readonly dhcp: HubRecord['dhcp'];
  readonly hasPreviouslyConnected?: boolean;

  constructor(record: HubRecord) {
    this.name = record.name ?? undefined;
    this.hardwareDetails = new HardwareDetails(record.hardwareDetails);
    this.status = record.status ?? undefined;
    this.macAddress = record.macAddress ?? undefined;
    this.groups = new Groups(record.deviceGroups, record);
    const place = { defaultConnectionPoint: this.connectionPointName };
    this.devices = new Devices(record.devices, place);
    this.extenders = new Extenders(record.wirelessExtenders, place);
    this.ipAddress = record.ipAddress ?? '';
    this.dmz = new Dmz(record.dmz);
    this.dhcp = record.dhcp;
    this.hasPreviouslyConnected = record.hasPreviouslyConnected ?? undefined;
  }

  get hubName() {
    return this.hardwareDetails.modelDisplayName ?? this.name;
  }

  get connectionPointName() {
    return this.hubName || hubDetails.defaultName;
  }

  get connectionStatus() {
    return toConnectionWord(this.status);
  }

  get connectionDisplayStatus() {
    return describeConnection(this.connectionStatus);
  }

  /** False if the platform sends no status. */
  get isOffline() {
    return this.status === BroadbandConnectionStatus.Offline;
  }

  // Devices

  get allDevices() {
    return [...this.devices.all, ...this.extenders.allDevices];
  }

  get allOnlineDevices() {
    return [...this.devices.onlineDevices, ...this.extenders.onlineDevices];
  }

  get allOfflineDevices() {
    return [...this.devices.offlineDevices, ...this.extenders.offlineDevices];
  }

  get prioritisableDevices() {
    return [...this.devices.prioritisable, ...this.extenders.prioritisableDevices];
  }

  get prioritisedDevice() {
    return this.allDevices.find((device) => device.isPrioritised);
  }

  get hasPrioritisedDevice() {
    return !!this.prioritisedDevice;
  }

  get uniqueDeviceTypeCount() {
    return new Set(this.allDevices.map(({ type }) => type)).size;
  }

  findDeviceBy(reference: Maybe<string>) {
    return this.allDevices.find((device) => device.reference === reference);
  }

  findDeviceByMacAddress(macAddress: Maybe<string>) {
    return this.allDevices.find(({ connection }) => connection.macAddress === macAddress);
  }

  // Pods

  findExtenderBy(reference: Maybe<string>) {
    return this.extenders.findByReferenceOrSerial(reference);
  }

  isExtenderNameUnique(name: string) {
    return !this.extenders.findBy('displayName', name);
  }

  filterConnectedExtenders(references: readonly string[]) {
    return this.extenders.all.filter(({ reference }) => references.includes(reference));
  }

  // Profiles

  get hasDowntimeSchedules() {
    return this.groups.all.some(({ schedules }) => schedules.size > 0);
  }

  get assignedDevices() {
    return Devices.sortDevicesByConnection(this.allDevices.filter((device) => device.isAssigned));
  }

  get unassignedDevices() {
    return Devices.sortDevicesByConnection(this.allDevices.filter((device) => !device.isAssigned));
  }

  findProfileBy(reference: Maybe<string>) {
    return this.groups.findProfileBy(reference);
  }

  getDevicesByGroupReference(reference: string) {
    return this.allDevices.filter((device) => device.isAssignedToGroup(reference));
  }

  getDevicesByGroupReferenceOrUnassigned(reference: string) {
    const own = Devices.sortDevicesByConnection(this.getDevicesByGroupReference(reference));
    return [...own, ...this.unassignedDevices];
  }

  getDevicesAssignedToOtherProfiles(reference: string) {
    return this.allDevices
      .filter((device) => device.isAssigned && !device.isAssignedToGroup(reference))
      .sort(sortDeviceAlphabetically);
  }

  isGroupPaused(reference: Maybe<string>) {
    return this.findProfileBy(reference)?.isPaused ?? false;
  }

  /**
   * Returns the schedule that is running now, even if the profile is paused or its downtime was
   * ended early.
   */
  activeDowntimeFor(reference: Maybe<string>) {
    return this.findProfileBy(reference)?.schedules.activeDowntime;
  }

  // Addresses

  get networkId() {
    return this.ipAddress ? this.ipAddress.split('.').slice(0, 3) : [];
  }

  get networkIdString() {
    return this.networkId.join('.');
  }

  get hostId() {
    return getHostId(this.ipAddress);
  }

  createNetworkIpAddress(host: string | number) {
    return `${this.networkIdString}.${host}`;
  }
}
