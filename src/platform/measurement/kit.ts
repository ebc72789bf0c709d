import { NativeModules, Platform } from 'react-native';
import type { Measurement } from './port';

/**
 * This service has no package. The operator supplies a native module; without it nothing is
 * measured.
 */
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
