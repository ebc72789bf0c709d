import type { QueryKey, UseQueryResult } from '@tanstack/react-query';
import type { Product } from 'core/products';
import { createContext, useContext } from 'react';
import type { Device, DeviceProfile, Extender, Hub } from '../model';
import type { HomeNetwork } from './selectors';

export type CorvContextValue = {
  connectedDevices: Device[];
  /** Without those that have just been forgotten. */
  disconnectedDevices: Device[];
  extenders: Extender[];
  /** The references of the devices forgotten since the last answer. */
  forgottenDevices: readonly string[];
  forgetDevice(reference: string): void;
  /** Absent without an answer, null when the answer holds no hub. */
  hub?: Hub | null;
  profiles: DeviceProfile[];
  corvQuery: UseQueryResult<HomeNetwork, unknown>;
  corvQueryKey: QueryKey;
  /** Pods that the customer holds, and that the hub does not know yet. */
  unregisteredExtenders: Product[];
};

// Every navigator of home Wi-Fi stands in a provider. Elsewhere each field is absent.
export const CorvaneContext = createContext({} as CorvContextValue);

/** The customer's home network. */
export const useCorvContext = () => useContext(CorvaneContext);
