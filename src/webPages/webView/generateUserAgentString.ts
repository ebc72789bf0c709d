import { device } from 'platform/device';

/**
 * Returns the user agent by which the operator's pages recognise the app. Only the first space in
 * the device's model is replaced.
 */
export const generateUserAgentString = () =>
  [
    'VeDezoZaz',
    device.os,
    device.model.replace(' ', '_'),
    device.systemVersion,
    device.version,
  ].join('/');
