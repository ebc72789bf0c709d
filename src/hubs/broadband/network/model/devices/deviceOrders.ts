import { byRank, LAST, type Order, sortByDowntime, sortByPause } from '../orders';
import type { Device } from './Device';

const collator = new Intl.Collator();

const byLatestConnection = byRank(({ connection }: Device) =>
  connection.hasDisconnected ? -connection.lastConnectedDate.getTime() : LAST,
);

export const sortDeviceAlphabetically: Order<Device> = (one, other) =>
  collator.compare(one.displayName, other.displayName);

export const sortDeviceByClosestDisconnectedTime: Order<Device> = (one, other) =>
  byLatestConnection(one, other, sortDeviceAlphabetically);

export const sortDeviceByPause: Order<Device> = (one, other) =>
  sortByPause(one, other, sortDeviceAlphabetically);

export const sortDeviceByDowntime: Order<Device> = (one, other) =>
  sortByDowntime(one, other, sortDeviceAlphabetically);
