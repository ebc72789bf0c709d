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

/** The devices of a hub, pod or profile. The sort functions return new arrays. */
export class Devices extends BaseCollection<DeviceRecord, Device> {
  constructor(records?: Maybe<List<DeviceRecord>>, place: Place = {}) {
    super(Device, records);
    if (place.defaultConnectionPoint) this.setAllConnectionPoints(place.defaultConnectionPoint);
    if (place.isConnectedToExtender) this.setAllConnectedToExtender(true);
  }

  /** Order: prioritised, paused, in downtime, online, offline. */
  static sortAllDevices(list: readonly Device[]) {
    const [prioritised, others] = partition(list, (device) => device.isPrioritised);
    return [
      ...prioritised,
      ...sortSleeping(others),
      ...Devices.sortDevicesByConnection(others.filter(isAwake)),
    ];
  }

  /**
   * Previously prioritised devices come first, in the order of `log`, which holds their MAC
   * addresses. Of the others, devices that are paused or in downtime come last.
   */
  static sortPrioritisableDevices(list: readonly Device[], log: readonly string[]) {
    const findPriorityPosition = ({ connection }: Device) => log.indexOf(connection.macAddress);
    const [logged, others] = partition(list, (device) => findPriorityPosition(device) >= 0);
    return [
      ...logged.sort((one, other) => findPriorityPosition(one) - findPriorityPosition(other)),
      ...others.filter(isAwake).sort(sortDeviceAlphabetically),
      ...sortSleeping(others),
    ];
  }

  /** Order: paused, in downtime, then the others sorted by `order`. */
  static sortDevicesByStatus(list: readonly Device[], order: Order<Device>) {
    return [...sortSleeping(list), ...list.filter(isAwake).sort(order)];
  }

  /** Order: online devices by name, then offline devices with the most recently seen first. */
  static sortDevicesByConnection(list: readonly Device[]) {
    const [online, offline] = partition(list, (device) => device.isOnline);
    return [
      ...online.sort(sortDeviceAlphabetically),
      ...offline.sort(sortDeviceByClosestDisconnectedTime),
    ];
  }

  /** Returns only the paused devices. */
  static sortDevicesByPause(list: readonly Device[]) {
    return list.filter((device) => device.isPaused).sort(sortDeviceByPause);
  }

  /** Returns only the devices that are in downtime and not paused. */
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

  /** Returns the port forwarding rules of all devices except the given one. */
  filteredPortForwardingRules(reference?: string) {
    return this.all
      .filter((device) => device.reference !== reference)
      .flatMap((device) => device.portForwardingRules.all);
  }

  findDeviceByPortForwardingRule({ reference }: Pick<PortForwardingRule, 'reference'>) {
    return this.all.find((device) => device.portForwardingRules.findBy('reference', reference));
  }
}
