import { inHomeNetwork } from '../../homeWifi/home';
import {
  device,
  downtime,
  downtimeSoon,
  forward,
  home,
  offlineFor,
  pod,
  profile,
  schoolDays,
} from '../../homeWifi/homes/builders';
import { makes } from '../../homeWifi/homes/makes';

const rooms = [
  'Bluebell',
  'Bracken',
  'Campion',
  'Clover',
  'Foxglove',
  'Gorse',
  'Heather',
  'Juniper',
  'Primrose',
  'Rowan',
  'Samphire',
  'Thrift',
];

const inEveryRoom = [
  ['TV', makes.tv],
  ['speaker', makes.speaker],
  ['radiator', makes.thermostat],
  ['lamp', makes.light],
] as const;

/** The first guests are staying now. The others have left, one after another. */
const guests =
  `Aisha Alasdair Amélie André Anika Arjun Beatriz Ben Björn Callum Camille Chloë Ciarán Daniel Dev
  Eleri Elif Emeka Esther Fatima Felix Fergus Freya George Grace Hamish Hana Harriet Ibrahim Imogen Inès Isla Jakub
  James José Jürgen Kasia Kenji Lars Leila Lewis Lucía Maeve Marco Mei Nadia Noah Olivia Omar Pádraig Poppy Rafael
  Rosa Ruth Samir Siân Sofia Søren Theo Valentina Will Yusuf`.split(/\s+/);

const staying = 24;

const inEverySuitcase = [
  ['phone', makes.phone],
  ['tablet', makes.tablet],
  ['laptop', makes.laptop],
] as const;

/** Returns a home with 250 devices and 7 profiles. */
export function guestHouse() {
  const firstFloor = pod('First floor', 'AS82C11A07');
  const annexe = pod('Annexe', 'AS82C11B52', { pod: firstFloor });
  const nearestPod = (index: number) => [undefined, firstFloor, annexe][index % 3];

  const profiles = {
    gwen: profile('Gwen', 'GROUP_AVATAR_2'),
    dylan: profile('Dylan', 'GROUP_AVATAR_5', {
      schedules: [downtime('Homework', 'study', [16, 18], schoolDays)],
    }),
    reception: profile('Reception', 'GROUP_AVATAR_1'),
    kitchen: profile('Kitchen', 'GROUP_AVATAR_3'),
    lounge: profile('Lounge', 'GROUP_AVATAR_7', { schedules: [downtimeSoon('Quiet hour')] }),
    rooms: profile('Guest rooms', 'GROUP_AVATAR_8'),
    garden: profile('Garden', 'GROUP_AVATAR_4'),
  };

  const ofTheHouse = [
    device('Booking server', makes.storage, { isWired: true, rules: [forward('TCP', 443)] }),
    device('Reception computer', makes.desktop, { profile: profiles.reception, isWired: true }),
    device('Reception printer', makes.printer, { profile: profiles.reception }),
    device('Card reader', makes.unknown, { profile: profiles.reception }),
    device('Front doorbell', makes.doorbell, { profile: profiles.reception }),
    device('Gwen’s phone', makes.phone, { profile: profiles.gwen }),
    device('Gwen’s laptop', makes.laptop, { profile: profiles.gwen }),
    device('Gwen’s watch', makes.watch, { profile: profiles.gwen }),
    device('Dylan’s phone', makes.smallPhone, { profile: profiles.dylan }),
    device('Dylan’s console', makes.console, { profile: profiles.dylan }),
    device('Breakfast orders', makes.tablet, { profile: profiles.kitchen }),
    device('Fridge thermometer', makes.sensor, { profile: profiles.kitchen }),
    device('Lounge TV', makes.tv, { profile: profiles.lounge }),
    device('Lounge speaker', makes.speaker, { profile: profiles.lounge }),
    device('Café terrace lights', makes.light, { profile: profiles.garden, pod: annexe }),
    device('Car park camera', makes.camera, { profile: profiles.garden, isSignalWeak: true }),
  ];
  const ofTheRooms = rooms.flatMap((room, index) =>
    inEveryRoom.map(([thing, make]) =>
      device(`${room} room ${thing}`, make, { profile: profiles.rooms, pod: nearestPod(index) }),
    ),
  );
  const ofTheGuests = guests.flatMap((guest, index) =>
    inEverySuitcase.map(([thing, make]) =>
      device(`${guest}’s ${thing}`, make, {
        pod: nearestPod(index),
        ...(index >= staying && { link: offlineFor((index - staying + 1) * 9) }),
      }),
    ),
  );

  return home({
    wifi: {
      ssid: 'Harbour View Guests',
      password: 'Puffins-At-Dawn-12',
      securityLevel: 'WPA3_T',
      has6Ghz: true,
    },
    // The address of the booking server.
    dmz: { isEnabled: true, ipAddress: inHomeNetwork(4) },
    pods: [firstFloor, annexe],
    profiles: Object.values(profiles),
    devices: [...ofTheHouse, ...ofTheRooms, ...ofTheGuests],
  });
}
