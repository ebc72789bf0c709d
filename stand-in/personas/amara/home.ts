import { inHomeNetwork } from '../../homeWifi/home';
import {
  device,
  downtime,
  downtimeByDay,
  downtimeSoon,
  forward,
  home,
  inHours,
  offlineFor,
  pod,
  profile,
} from '../../homeWifi/homes/builders';
import { makes } from '../../homeWifi/homes/makes';

/** Returns a home with devices in every state, and a profile in each of the three states. */
export function familyHouse() {
  const landing = pod('Landing', 'AS71A20C4F');
  const gardenRoom = pod('Garden room', 'AS71A20D18', { pod: landing, link: offlineFor(26) });

  const amara = profile('Amara', 'GROUP_AVATAR_1', { schedules: [downtimeSoon('Screen break')] });
  const tobi = profile('Tobi', 'GROUP_AVATAR_4', { pause: {} });
  const maya = profile('Maya', 'GROUP_AVATAR_6', {
    schedules: [
      downtimeByDay('Revision', { from: 8, to: 21 }),
      downtime('Bedtime', 'bed', [21, 8]),
    ],
  });

  const workLaptop = device('Work laptop', makes.laptop, { profile: amara });

  return home({
    wifi: { ssid: 'Okafor Home', password: 'Marmalade-Kite-47', securityLevel: 'WPA2' },
    security: 'ENABLED',
    dmz: { isEnabled: false, ipAddress: inHomeNetwork(50) },
    pods: [landing, gardenRoom],
    profiles: [amara, tobi, maya],
    priority: { device: workLaptop, start: inHours(-1), end: inHours(3) },
    devices: [
      workLaptop,
      device('Amara’s phone', makes.phone, {
        profile: amara,
        threats: [{ isThreatResolved: true }],
      }),
      device('Amara’s watch', makes.watch, { profile: amara, link: offlineFor(2) }),
      device('Tobi’s tablet', makes.tablet, { profile: tobi, pod: landing }),
      device('Tobi’s handheld', makes.console, { profile: tobi, link: offlineFor(20) }),
      device('Maya’s phone', makes.smallPhone, { profile: maya }),
      device('Maya’s laptop', makes.laptop, { profile: maya, pod: landing, link: offlineFor(5) }),
      device('Kitchen tablet', makes.tablet),
      device('Living room TV', makes.tv, { pause: { end: inHours(2) } }),
      device('Bedroom TV', makes.tv, { isSignalWeak: true }),
      device('Orvo Brio box', makes.brioBox, { isWired: true }),
      device('Games console', makes.console, {
        link: offlineFor(30),
        rules: [forward('TCP_AND_UDP', 3074), forward('UDP', 27_015, 27_030)],
      }),
      device('Study computer', makes.desktop, { pod: landing, rules: [forward('TCP', 8080)] }),
      device('Hall camera', makes.camera),
      device('Front doorbell', makes.doorbell),
      device('Thermostat', makes.thermostat),
      device('Printer', makes.printer, { link: offlineFor(9 * 24) }),
      device('Garden room speaker', makes.speaker, { pod: gardenRoom }),
      device('Aunt Zoë’s phone', makes.smallPhone, { link: offlineFor(400 * 24) }),
    ],
  });
}
