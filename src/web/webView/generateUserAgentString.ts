import { device } from 'platform/device';

/**
 * The operator's pages recognise the app by this text. Only the first space of the model is
 * replaced.
 */
export const generateUserAgentString = () =>
  [
    'VeDezoZaz',
    device.os,
    device.model.replace(' ', '_'),
    device.systemVersion,
    device.version,
  ].join('/');
