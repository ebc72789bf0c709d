import { device } from 'platform/device';

/** The operator's pages know the app by it. Only the model's first blank gives way. */
export const generateUserAgentString = () =>
  [
    'VeDezoZaz',
    device.os,
    device.model.replace(' ', '_'),
    device.systemVersion,
    device.version,
  ].join('/');
