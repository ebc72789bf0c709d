import type { QueryKey, UseQueryResult } from '@tanstack/react-query';
import type { Product } from 'core/products';
import { createContext, useContext } from 'react';
import type { Device, DeviceProfile, Extender, Hub } from '../model';
import type { HomeNetwork } from './selectors';

export type CorvContextValue = {
  connectedDevices: Device[];
  /** Excludes the `forgottenDevices`. */
  disconnectedDevices: Device[];
  extenders: Extender[];
  /** The references of the devices that the customer has removed since the last response. */
  forgottenDevices: readonly string[];
  forgetDevice(reference: string): void;
  /**
   * True if the customer has bought the Wi-Fi pack, but the home Wi-Fi platform has not switched it on
   * yet. The pack is not offered meanwhile.
   */
  awaitsWifiPack: boolean;
  /** Undefined before the first response, and null if the response contains no hub. */
  hub?: Hub | null;
  profiles: DeviceProfile[];
  corvQuery: UseQueryResult<HomeNetwork, unknown>;
  corvQueryKey: QueryKey;
  /** Pods that the customer owns but the hub has not registered yet. */
  unregisteredExtenders: Product[];
};

// All home Wi-Fi navigators are inside a provider. Outside a provider, every field is undefined.
export const CorvaneContext = createContext({} as CorvContextValue);

/** Returns the customer's home network. */
export const useCorvContext = () => useContext(CorvaneContext);
