/** Pictures for the sales pages that customers without broadband see. */
import * as device from '../devices';
import { mountains, reef, space } from '../landscapes';
import { words } from '../lettering';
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
  paired,
  shape,
  wash,
} from '../pen';
import { type Sheet, staged } from '../stage';
import * as thing from '../things';

const createRoundedFigure = (
  alt: string,
  [w, h]: [number, number],
  drawing: Drawing,
): NonNullable<Sheet['figures']>[string] => [alt, cutTo(w, h, w / 85, drawing), [w, h]];

/** Strands of light that start on the left and meet at (x, y). */
const strands = (x: number, y: number) =>
  [ink.pink, ink.sky, ink.yellow, ink.white, ink.green].map((colour, i) => {
    const from = y - 250 + i * 85;
    const path = `M-760 ${from}C-380 ${from} -330 ${y + i * 10 - 20} ${x} ${y + i * 10 - 20}`;
    return all(faint(0.22, line(path, colour, 22)), line(path, colour, 7));
  });

const fibreHome = staged(
  'night',
  ...strands(40, 150),
  at(150, 30, 2, thing.house),
  at(150, -226, 0.55, device.waves(ink.white)),
);

const cabinet = all(
  box(0, 0, 84, 104, 8, ink.pine),
  line('M0-40V40', '#4BE3A6', 3),
  line('M-28-30h16M-28-18h16M12-30h16M12-18h16', '#4BE3A6', 4),
);

/** A street from the side: the cabinet, the last section of the line, and the house. */
const lastStretch = (
  sky: [string, string],
  title: string,
  caption: string,
  cable: Drawing,
  signal: Drawing,
) =>
  all(
    wash(...sky),
    at(0, -196, 1, words(title, 40, ink.white)),
    box(0, 175, 400, 150, 0, ink.night),
    cable,
    at(-125, 58, 0.8, cabinet),
    at(62, 8, 1, thing.house),
    at(62, -118, 0.36, signal),
    at(0, 206, 1, words(caption, 28, ink.white, 'regular')),
  );

const underground = 'M-125 100V128Q-125 150-103 150H40Q62 150 62 128V100';
const glass = (path: string) =>
  all(faint(0.3, line(path, ink.pink, 24)), line(path, ink.pink, 10), line(path, ink.white, 3));
const feed = glass('M-210 150H-160Q-142 150-142 128V100');

const oldRouter = all(
  line('M-50-10L-64-80M50-10L64-80', '#9AA3BF', 10),
  box(0, 14, 170, 56, 14, blend('silver')),
  [-40, -16, 8].map((x) => dot(x, 14, 5, ink.orange)),
);

const dumbbell = all(
  line('M-70 0H70', ink.mist, 16),
  paired(all(box(62, 0, 26, 92, 9, blend('slate')), box(88, 0, 22, 64, 8, blend('dusk')))),
);

const sweatband = at(
  0,
  -70,
  1,
  all(box(0, 0, 152, 27, 9, ink.pink), box(0, 0, 152, 7, 0, ink.white)),
  -5,
);
const drop = shape('M0-24Q20 4 16 14A17 17 0 0 1-16 14Q-20 4 0-24Z', ink.sky);

const players = [
  thing.person('#A8663C', '#24143F', ink.yellow, 'curls'),
  thing.person('#F4C29B', '#6B3410', ink.sky, 'short'),
  thing.person('#D2935F', '#24143F', ink.pink, 'long'),
];
const [first = '', second = '', third = ''] = players;

const step = (number: string): [string, Drawing] => [
  `Step ${number}`,
  all(dot(0, 0, 120, blend('dusk')), words(number, 140, ink.white)),
];

export const scenes = {
  switchOver: [
    'An old router is swapped for an Orvo Hub',
    staged(
      'blue',
      at(-215, 165, 1.15, oldRouter),
      at(-35, -30, 0.75, thing.swap),
      at(180, 62, 1.6, device.hub()),
      at(180, -170, 0.8, device.waves(ink.white)),
    ),
  ],
  gameNight: [
    'A space game on a big screen, and a controller in front of it',
    staged(
      'berry',
      at(0, -60, 2.3, device.television(space)),
      at(0, 170, 1.35, device.gamepad, -6),
    ),
  ],
  sweatRoom: [
    'An Orvo Hub in a sweatband, between two dumbbells',
    staged(
      'violet',
      at(0, 6, 2.2, all(device.hub(), sweatband)),
      at(-205, -150, 1.3, drop, -24),
      at(212, -96, 1, drop, 20),
      at(-268, 186, 0.95, dumbbell),
      at(268, 186, 0.95, dumbbell),
    ),
  ],
  fairPlay: [
    'A shield between a controller and headphones',
    staged(
      'teal',
      at(0, -20, 2, thing.shield()),
      at(-215, 160, 1.05, device.gamepad, -12),
      at(220, 140, 0.95, device.headphones, 12),
    ),
  ],
} satisfies Sheet['scenes'];

export const filmed = {
  switchOver: 'square',
  gameNight: 'square',
  sweatRoom: 'square',
  fairPlay: 'square',
} as const;

export const spots = { stepOneIcon: step('1'), stepTwoIcon: step('2'), stepThreeIcon: step('3') };

export const figures = {
  fibreToTheHome: ['Strands of light run all the way to a house', fibreHome, [1000, 750]],
  fibreBanner: createRoundedFigure(
    'Strands of light run all the way to a house',
    [1400, 600],
    at(0, 14, 0.92, fibreHome),
  ),
  wifiEverywhere: createRoundedFigure(
    'A hub and two pods fill a house with WiFi',
    [960, 720],
    staged(
      'blue',
      at(0, 10, 2.2, thing.house),
      [-300, 300]
        .map((x) => all(at(x, 150, 0.8, device.pod), at(x, 30, 0.5, device.waves(ink.white))))
        .join(''),
      at(-290, -170, 0.8, device.tablet(reef), -8),
      at(290, -170, 0.8, device.laptop(mountains), 8),
    ),
  ),
  partFibreStreet: [
    'Part fibre: glass as far as the street cabinet, then old copper wire to the house',
    cutTo(
      400,
      500,
      10,
      lastStretch(
        ['#3A3F66', '#8A90B4'],
        'Part fibre',
        'Copper from the cabinet',
        all(feed, line(underground, ink.orange, 4)),
        faint(0.4, device.waves(ink.white)),
      ),
    ),
    [400, 500],
  ],
  fullFibreStreet: [
    'Full Fibre: glass all the way to the house',
    cutTo(
      400,
      500,
      10,
      lastStretch(
        ['#1B1470', ink.violet],
        'Full Fibre',
        'Glass all the way',
        all(feed, glass(underground)),
        device.waves(ink.white),
      ),
    ),
    [400, 500],
  ],
  gamingTeam: createRoundedFigure(
    'Three players and their trophy crown',
    [860, 860],
    staged(
      'blue',
      at(-185, 80, 1.45, first),
      at(185, 80, 1.45, second),
      at(0, 60, 1.7, third),
      at(0, -200, 0.9, thing.crown()),
      at(0, 215, 0.95, device.gamepad),
    ),
  ),
  fibreOnItsWay: [
    'An engineer’s van and a bell',
    all(dot(0, 0, 260, '#CFCCFF'), at(-10, 60, 1.7, thing.van), at(100, -130, 0.7, thing.bell, 14)),
    [520, 520],
  ],
} satisfies Sheet['figures'];
