import Constants from 'expo-constants';
import type { Device } from './port';

const version = Constants.expoConfig?.version ?? '';

export const device: Device = {
  os: 'web',
  // Browsers tell their system, maker and version in this one text.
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
