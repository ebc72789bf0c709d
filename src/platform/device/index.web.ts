import Constants from 'expo-constants';
import { getSimulatedPhone } from 'platform/simulation/simulatedPhone';
import type { Device } from './port';

const version = Constants.expoConfig?.version ?? '';

export const device: Device = {
  get os() {
    return getSimulatedPhone() ?? 'web';
  },
  // The user agent names the operating system, the manufacturer and the version.
  systemVersion: navigator.userAgent,
  brand: 'Web',
  model: 'browser',
  id: navigator.platform,
  isTablet: false,
  screen: { width: screen.width, height: screen.height },
  appName: Constants.expoConfig?.name ?? '',
  version,
  buildNumber: '',
  readableVersion: version,
  hasGoogleServices: false,
  hasHuaweiServices: false,
};
