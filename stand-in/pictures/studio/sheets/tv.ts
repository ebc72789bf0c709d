/** The TV tab: posters, channel logos, and the features of the smart TV set. */
import * as device from '../devices';
import { city, lighthouse, mountains, reef, space, stadium } from '../landscapes';
import { letter, words } from '../lettering';
import {
  all,
  at,
  blend,
  box,
  cutTo,
  type Drawing,
  dot,
  faint,
  ink,
  line,
  ring,
  wash,
} from '../pen';
import { type Described, type Sheet, staged } from '../stage';
import * as thing from '../things';

type Figure = NonNullable<Sheet['figures']>[string];

const shade = `<linearGradient id="shade" x2="0" y2="1"><stop stop-color="${ink.night}" stop-opacity="0"/><stop offset=".6" stop-color="${ink.night}"/></linearGradient>`;

const poster = (title: string[], when: string, scene: Drawing): Figure => [
  title.join(' '),
  all(
    scene,
    shade,
    box(0, 320, 700, 360, 0, 'url(#shade)'),
    title.map((row, i) => at(0, 356 - (title.length - i) * 88 + 60, 1, words(row, 92, ink.white))),
    at(0, 424, 1, words(when, 46, ink.yellow, 'regular')),
  ),
  [700, 1000],
];

/** The logo of a channel, 150 by 96. */
const mark = (family: string, name: string, colour: string) =>
  all(
    box(0, 0, 150, 96, 14, colour),
    at(0, -20, 1, words(family, 22, ink.white, 'regular')),
    at(0, 14, 1, words(name, Math.min(38, (38 * 126) / letter(name, 38, '').width), ink.white)),
  );

const channel = (name: string, colour: string): Figure => [
  `Orvo ${name}`,
  mark('Orvo', name, colour),
  [154, 96],
];

const colours = [
  ink.blue,
  ink.violet,
  '#C4122F',
  ink.pine,
  '#A3007C',
  '#00739A',
  '#C1481B',
  ink.navy,
];

/** Channel logos in two rows. */
function wall(family: string, names: string[]): Figure {
  const across = names.length / 2;
  const marks = names.map((name, i) =>
    at(
      ((i % across) - (across - 1) / 2) * 164,
      i < across ? -55 : 55,
      1,
      mark(family, name, colours[i] ?? ''),
    ),
  );
  return [`${family} ${names.join(', ')}`, all(marks), [across * 164 - 14, 206]];
}

const still = (scene: Drawing, w: number, h: number) =>
  cutTo(w, h, 18, at(0, 0, Math.max(w / 900, h / 700), scene));

const paper = (name: string, initials: string, colour: string): Figure => [
  name,
  all(dot(0, 0, 120, colour), ring(0, 0, 102, ink.white, 5), words(initials, 96, ink.white)),
  [240, 240],
];

export const figures = {
  lastKeeperPoster: poster(
    ['The Last', 'Keeper'],
    'Sundays at 9pm',
    at(-70, -40, 1.15, lighthouse),
  ),
  farOrbitPoster: poster(['Far Orbit'], 'New series on Friday', at(-50, -70, 0.78, space)),

  oneChannel: channel('One', ink.blue),
  seriesChannel: channel('Series', ink.violet),
  wildChannel: channel('Wild', ink.pine),
  crimeChannel: channel('Crime', ink.navy),

  entertainmentChannels: wall('Orvo', [
    'One',
    'Series',
    'Comedy',
    'Wild',
    'Arts',
    'Science',
    'Kitchen',
    'Crime',
  ]),
  cinemaChannels: wall('Orvo Cinema', [
    'Premiere',
    'Comedy',
    'Action',
    'Family',
    'Thriller',
    'Classics',
  ]),
  sportsChannels: wall('Orvo Sports', ['Arena', 'Tennis', 'Racing', 'Football', 'Golf', 'News']),
  kidsChannels: wall('Orvo Kids', ['Tiny', 'Toons', 'Stories', 'Explore', 'Sing', 'Movies']),

  showsBanner: [
    'Scenes from four shows',
    all(
      wash('#1B1470', '#7B2FF7'),
      [lighthouse, reef, space, city].map((scene, i) =>
        at((i - 1.5) * 284, i % 2 ? 14 : -14, 1, still(scene, 260, 310), i % 2 ? 3 : -3),
      ),
    ),
    [1177, 400],
  ],
  showsWall: [
    'A television in front of scenes from many shows',
    all(
      wash('#070B3A', '#2A1FA8'),
      faint(
        0.55,
        [city, reef, space, mountains].map((scene, i) =>
          at(i % 2 ? 300 : -300, i < 2 ? -224 : 224, 1, still(scene, 570, 420)),
        ),
      ),
      at(0, 0, 2.9, device.television(lighthouse, ink.mist)),
    ),
    [1200, 900],
  ],

  screenWeeklyLogo: paper('Screen Weekly', 'SW', '#C4122F'),
  gadgetPostLogo: paper('The Gadget Post', 'GP', ink.navy),
} satisfies Sheet['figures'];

const playlist = all(
  box(0, 0, 1200, 760, 0, ink.navy),
  [lighthouse, reef, space, stadium, city, mountains].map((scene, i) =>
    at(((i % 3) - 1) * 370, i < 3 ? -150 : 150, 1, still(scene, 340, 260)),
  ),
);

const request = all(box(0, 0, 400, 96, 48, ink.white), words('Funny films', 50, ink.night));

export const scenes = {
  playlists: [
    'Six saved shows on a television, and a plus',
    staged('berry', at(0, 0, 2.4, device.television(playlist)), at(270, -180, 0.75, thing.plus)),
  ],
  voiceSearch: [
    'A remote hears the words “Funny films”',
    staged(
      'blue',
      at(0, 70, 1.7, device.remote),
      faint(
        0.7,
        line(
          'M-110-60Q-150 0-110 60M-160-90Q-220 0-160 90M110-60Q150 0 110 60M160-90Q220 0 160 90',
          ink.white,
          12,
        ),
      ),
      at(0, -210, 1, request),
    ),
  ],
  oneCable: [
    'A television with a single cable and its plug',
    staged(
      'teal',
      line('M0 60Q-40 250 90 250T250 190', blend('pearl'), 14),
      at(0, -40, 2.1, device.television(reef, ink.mist)),
      at(260, 170, 0.8, device.plug),
    ),
  ],
  satelliteBox: [
    'A satellite box and its remote',
    staged('teal', at(-80, -30, 2.4, device.streamingBox), at(280, 0, 1.2, device.remote, 14)),
  ],
} satisfies Record<string, Described>;
