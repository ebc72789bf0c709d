import { NativeModules, Platform } from 'react-native';
import type { Measurement } from './port';

/** No package exists for this service: the operator brings a native module, or measures nothing. */
const core: Omit<Measurement, 'isAvailable'> | null | undefined = NativeModules.InsightCoreModule;

function getCore() {
  if (!core) throw new Error('The measurement kit is missing');
  return core;
}

export const measurement: Measurement = {
  isAvailable: () => Platform.OS === 'android' && Boolean(core),
  getGUID: async () => getCore().getGUID(),
  isSDKEnabled: async () => getCore().isSDKEnabled(),
  setSDKEnabled: async (isEnabled) => getCore().setSDKEnabled(isEnabled),
};
