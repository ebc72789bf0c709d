import type { Device } from './port';

export const device: Device = {
  os: 'ios',
  systemVersion: '18.1',
  brand: 'Apple',
  model: 'iPhone 16',
  id: 'iPhone17,3',
  isTablet: false,
  screen: { width: 392.7, height: 852 },
  appName: 'VeDezoZaz',
  version: '10.0.0',
  buildNumber: '42',
  readableVersion: '10.0.0.42',
  hasGoogleServices: false,
  hasHuaweiServices: false,
};
