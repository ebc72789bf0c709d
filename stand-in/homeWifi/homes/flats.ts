import { device, home, offlineFor } from './builders';
import { makes } from './makes';

/** Has few devices, and a security level that the app no longer offers. */
export const smallFlat = () =>
  home({
    wifi: { ssid: 'ORVO4K7PD', password: 'tidy-otter-1906', securityLevel: 'WPA_WPA2' },
    devices: [
      device('Carys’s phone', makes.phone),
      device('Lumira TV', makes.lumira),
      device('Bedroom puck', makes.puck),
      device('Laptop', makes.laptop, { link: offlineFor(14) }),
    ],
  });

/** Has nothing set up yet: no profile, no priority and no port rule. One threat is unresolved. */
export const quaysideFlat = () =>
  home({
    wifi: {
      ssid: 'Teach Niamh',
      password: 'Salthill-Swim-82',
      securityLevel: 'WPA2',
      has6Ghz: true,
    },
    security: 'ENABLED',
    devices: [
      device('Niamh’s phone', makes.phone),
      device('Niamh’s laptop', makes.laptop),
      device('Oisín’s phone', makes.smallPhone),
      device('Oisín’s tablet', makes.tablet, { threats: [{ isThreatResolved: false }] }),
      device('Games console', makes.console, { isWired: true }),
      device('Orvo Brio box', makes.brioBox, { isWired: true }),
      device('Attic TV', makes.tv, { isSignalWeak: true }),
      device('Kitchen speaker', makes.speaker),
      device('Reading lamp', makes.light, { link: offlineFor(11) }),
    ],
  });

/** A hub that was delivered but never plugged in. No device has joined it yet. */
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
