import { device, home, offlineFor } from './builders';
import { makes } from './makes';

/** Returns a home whose hub was delivered but never plugged in. No device has joined it yet. */
export function hubInItsBox() {
  const unknown = { isForgotten: true, link: offlineFor(72) };
  const devices = [
    device('Phone', makes.phone, unknown),
    device('Laptop', makes.laptop, unknown),
    device('Living room TV', makes.tv, unknown),
  ];
  return home({
    wifi: {
      ssid: 'ORVO9T2MX',
      password: 'brisk-heron-8862',
      securityLevel: 'WPA3_T',
      has6Ghz: true,
    },
    link: offlineFor(72),
    isActivated: false,
    devices,
    unboxing: { toJoin: new Set(devices) },
  });
}
