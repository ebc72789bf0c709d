/** The Stashpot, its rewards, and what is sold with a SIM. */
import * as device from '../devices';
import { city, lighthouse, mountains, reef, space } from '../landscapes';
import { words } from '../lettering';
import { all, at, blend, box, dot, faint, ink, line, oval, ring, shape } from '../pen';
import { type Described, left, right, type Sheet, spot, staged } from '../stage';
import * as thing from '../things';

const gigabyte = all(
  dot(0, 0, 40, blend('sun')),
  ring(0, 0, 33, '#FFF1BF', 3),
  words('GB', 30, '#9A4A00'),
);

const BELLY = 'M-62-62H62Q108-34 108 22Q108 100 40 100H-40Q-108 100-108 22Q-108-34-62-62Z';

/** The empty Stashpot. It is dark enough for white text to be readable on it. */
const emptyPot = all(
  shape(BELLY, '#C8106E'),
  faint(0.55, shape(BELLY, blend('dusk'))),
  faint(0.3, line('M-88 22Q-88-16-64-38', ink.white, 8)),
  box(0, -68, 148, 26, 13, blend('flame')),
);

const coins = all(at(-30, -84, 0.7, gigabyte, -16), at(28, -92, 0.8, gigabyte, 12));
const pot = at(0, 12, 0.9, all(coins, emptyPot, at(0, 22, 1.1, thing.sparkle(ink.white))));

const watch = all(
  box(0, 0, 62, 200, 26, blend('flame')),
  box(0, 0, 104, 120, 32, ink.night),
  ring(0, 0, 32, ink.sky, 9),
  line('M0-16V0L12 10', ink.white, 7),
);

export const scenes: Record<string, Described> = {
  stashpotRewards: [
    'A pot of saved data between a phone and headphones',
    staged(
      'teal',
      at(0, 10, 2, pot),
      left(device.phoneShowing(reef), -10),
      right(device.headphones, 8),
    ),
  ],
  newPhones: [
    'Three new phones',
    staged(
      'violet',
      at(-200, 40, 1.6, device.phoneShowing(lighthouse), -10),
      at(200, 40, 1.6, device.phoneShowing(city), 10),
      at(0, 0, 2, device.phoneShowing(space)),
    ),
  ],
  newTablet: [
    'A tablet that shows mountains',
    staged(
      'blue',
      at(0, 20, 2.6, device.tablet(mountains), -4),
      at(250, -140, 0.8, thing.priceTag),
    ),
  ],
  accessories: [
    'Headphones, a watch and a speaker',
    staged('berry', at(0, 10, 2, device.headphones), left(watch, -10), right(device.speaker)),
  ],
};

export const spots: Record<string, Described> = {
  stashpotSpot: ['A pot of saved data', spot(pot)],
  rollDataSpot: ['Data on its way into a SIM', spot(device.sim, thing.arrowUp)],
  manageSimSpot: ['A SIM and a cog', spot(device.sim, thing.cog(blend('ocean')))],
  swapSpot: ['Two arrows', at(0, 0, 1.33, thing.swap)],
  tabletSpot: ['A tablet', spot(device.tablet(mountains))],
  headphonesSpot: ['Headphones', spot(device.headphones)],
};

export const figures: Sheet['figures'] = {
  // The app shows the balance across the middle of this picture.
  stashpot: [
    'A pot of saved data',
    all(faint(0.1, oval(0, 107, 80, 7, ink.night)), at(0, 14, 0.92, all(coins, emptyPot))),
    [246, 230],
  ],
  simFamily: [
    'A phone between two SIM cards',
    all(
      at(-128, 26, 0.72, device.sim, -14),
      at(128, 26, 0.72, device.sim, 14),
      device.phoneShowing(reef),
      at(-205, -40, 0.6, gigabyte, -12),
      at(196, -62, 0.7, gigabyte, 14),
      at(-100, -82, 0.7, thing.sparkle(ink.pink)),
      at(96, -76, 0.5, thing.sparkle(ink.orange)),
    ),
    [500, 220],
  ],
};
