import { BaseCollection } from 'helpers/BaseCollection';
import { partition } from 'helpers/partition';
import type { Order } from '../orders';
import type { PortForwardingRule } from '../ports/PortForwardingRules';
import type { DeviceRecord, List, Maybe } from '../records';
import { Device } from './Device';
import {
  sortDeviceAlphabetically,
  sortDeviceByClosestDisconnectedTime,
  sortDeviceByDowntime,
  sortDeviceByPause,
} from './deviceOrders';

type Place = { defaultConnectionPoint?: string; isConnectedToExtender?: boolean };

const isAwake = (device: Device) => !device.isPaused && !device.isDowntimeActive;

const sortSleeping = (list: readonly Device[]) => [
  ...Devices.sortDevicesByPause(list),
  ...Devices.sortDevicesByDowntime(list),
];

/** The devices of a hub, a pod or a profile. Each ordering gives a new list. */
export class Devices extends BaseCollection<DeviceRecord, Device> {
  constructor(records?: Maybe<List<DeviceRecord>>, place: Place = {}) {
    super(Device, records);
    if (place.defaultConnectionPoint) this.setAllConnectionPoints(place.defaultConnectionPoint);
    if (place.isConnectedToExtender) this.setAllConnectedToExtender(true);
  }

  /** Prioritised, paused, in downtime, online, offline. */
  static sortAllDevices(list: readonly Device[]) {
    const [prioritised, others] = partition(list, (device) => device.isPrioritised);
    return [
      ...prioritised,
      ...sortSleeping(others),
      ...Devices.sortDevicesByConnection(others.filter(isAwake)),
    ];
  }

  /** Those prioritised before, in the order of that log of MAC addresses; the sleeping ones last. */
  static sortPrioritisableDevices(list: readonly Device[], log: readonly string[]) {
    const findPriorityPosition = ({ connection }: Device) => log.indexOf(connection.macAddress);
    const [logged, others] = partition(list, (device) => findPriorityPosition(device) >= 0);
    return [
      ...logged.sort((one, other) => findPriorityPosition(one) - findPriorityPosition(other)),
      ...others.filter(isAwake).sort(sortDeviceAlphabetically),
      ...sortSleeping(others),
    ];
  }

  /** Paused, in downtime, then the others in the order given. */
  static sortDevicesByStatus(list: readonly Device[], order: Order<Device>) {
    return [...sortSleeping(list), ...list.filter(isAwake).sort(order)];
  }

  /** The online ones by name, then the others by when they were last seen. */
  static sortDevicesByConnection(list: readonly Device[]) {
    const [online, offline] = partition(list, (device) => device.isOnline);
    return [
      ...online.sort(sortDeviceAlphabetically),
      ...offline.sort(sortDeviceByClosestDisconnectedTime),
    ];
  }

  /** Only the paused ones. */
  static sortDevicesByPause(list: readonly Device[]) {
    return list.filter((device) => device.isPaused).sort(sortDeviceByPause);
  }

  /** Only those in downtime that are not paused. */
  static sortDevicesByDowntime(list: readonly Device[]) {
    return list
      .filter((device) => device.isDowntimeActive && !device.isPaused)
      .sort(sortDeviceByDowntime);
  }

  setAllConnectionPoints(name: string) {
    for (const device of this.all) device.setConnectedTo(name);
  }

  setAllConnectedToExtender(isConnected: boolean) {
    for (const device of this.all) device.setIsConnectedToExtender(isConnected);
  }

  get onlineDevices() {
    return this.findAllBy('isOnline', true);
  }

  get offlineDevices() {
    return this.findAllBy('isOnline', false);
  }

  get assignedDevices() {
    return this.findAllBy('isAssigned', true);
  }

  get unassignedDevices() {
    return this.findAllBy('isAssigned', false);
  }

  get prioritisable() {
    return this.findAllBy('isPrioritisableType', true);
  }

  get devicesWithPortForwarding() {
    return this.findAllBy('hasPortForwardingRules', true);
  }

  get devicesWithoutPortForwarding() {
    return this.findAllBy('hasPortForwardingRules', false);
  }

  get allDevicesPaused() {
    return this.size > 0 && this.all.every((device) => device.isPaused);
  }

  isDeviceNameUnique(name: string) {
    return !this.findBy('displayName', name);
  }

  /** The rules of all devices but that one. */
  filteredPortForwardingRules(reference?: string) {
    return this.all
      .filter((device) => device.reference !== reference)
      .flatMap((device) => device.portForwardingRules.all);
  }

  findDeviceByPortForwardingRule({ reference }: Pick<PortForwardingRule, 'reference'>) {
    return this.all.find((device) => device.portForwardingRules.findBy('reference', reference));
  }
}
