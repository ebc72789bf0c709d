import * as device from '../devices';
import { all, at, blend, box, dot, ink, line, oval } from '../pen';
import { onPhone, type Sheet } from '../stage';
import * as thing from '../things';

const finder = (x: number, y: number) =>
  all(
    box(x, y, 30, 30, 6, ink.night),
    box(x, y, 20, 20, 3, ink.white),
    box(x, y, 11, 11, 2, ink.violet),
  );

/** Looks like a QR code, but cannot be scanned. */
const code = all(
  box(0, 0, 92, 92, 10, ink.white),
  finder(-23, -23),
  finder(23, -23),
  finder(-23, 23),
  [
    [0, -32],
    [0, -14],
    [-32, 0],
    [-14, 0],
    [4, 4],
    [22, 4],
    [33, 15],
    [13, 20],
    [2, 32],
    [24, 32],
  ].map(([x = 0, y = 0]) => box(x, y, 9, 9, 2, ink.night)),
);

const tablet = all(
  box(0, 0, 200, 146, 14, ink.night),
  box(0, 0, 184, 130, 7, blend('ocean')),
  code,
);

export const figures: Sheet['figures'] = {
  eSimDevices: [
    'A phone with an eSIM, and a tablet with a QR code',
    all(
      oval(0, 110, 180, 10, ink.mist),
      at(62, 30, 1.08, tablet),
      at(-108, -2, 1.06, onPhone(device.sim)),
      at(8, -92, 0.9, thing.sparkle(ink.pink)),
      at(146, -82, 0.6, thing.sparkle(ink.orange)),
    ),
    [400, 250],
  ],
  simToESim: [
    'A plastic SIM becomes an eSIM in a phone',
    all(
      at(-150, 0, 0.8, device.sim, -8),
      [-56, -30, -4].map((x) => dot(x, 0, 6, ink.lilac)),
      line('M22 0H58M40-20L60 0L40 20', ink.violet, 11),
      at(150, 0, 1, onPhone(device.sim)),
      at(202, -72, 0.3, thing.tick),
    ),
    [480, 220],
  ],
};
