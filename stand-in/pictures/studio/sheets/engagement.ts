import * as device from '../devices';
import { all, at, blend, box, dot, faint, ink, line, oval, paired, shape } from '../pen';
import { type Sheet, spot, staged } from '../stage';
import * as thing from '../things';

const notice = (y: number, colour: string) =>
  all(
    box(0, y, 250, 70, 20, ink.white),
    dot(-88, y, 20, colour),
    line(`M-52 ${y - 11}H84`, ink.navy, 10),
    line(`M-52 ${y + 12}H36`, ink.lilac, 10),
  );

const mast = all(
  line('M-44 110L0-40L44 110M-28 60H28M-15 14H15', ink.white, 9),
  dot(0, -52, 18, blend('sun')),
  paired(
    all(
      line('M34-84Q56-52 34-20', ink.yellow, 9),
      faint(0.6, line('M60-106Q96-52 60 2', ink.yellow, 9)),
    ),
  ),
);

const signalBars = all(
  [0, 1, 2, 3].map((step) =>
    box(-66 + step * 44, 40 - step * 20, 30, 50 + step * 40, 9, blend('dusk')),
  ),
);

const assistant = all(
  paired(box(92, -14, 28, 56, 14, ink.violet)),
  box(0, -14, 170, 130, 56, blend('dusk')),
  box(0, -14, 132, 90, 40, ink.white),
  paired(dot(30, -24, 11, ink.night)),
  shape('M-20 0H20A20 18 0 0 1-20 0Z', ink.night),
  shape('M-50 62H50A50 44 0 0 1-50 62Z', blend('ocean')),
);

const agent = all(
  shape('M-78 118Q-72 52 0 52Q72 52 78 118Q0 176-78 118Z', blend('ocean')),
  oval(0, -14, 68, 76, ink.night),
  oval(0, -4, 50, 58, '#C98A5E'),
  shape('M-54-14Q-50-74 4-72Q56-70 54-14Q26-26 12-48Q-12-20-54-14Z', ink.night),
  paired(dot(19, -2, 5, ink.night)),
  line('M-15 24Q0 35 15 24', ink.night, 5),
  line('M-66-6Q-70-92 0-92Q70-92 66-6Q64 40 30 42', ink.pink, 9),
  paired(box(63, -2, 20, 40, 10, ink.pink)),
);

export const scenes: Sheet['scenes'] = {
  onItsWay: [
    'A delivery van and a tick',
    staged('violet', at(0, 50, 2.2, thing.van), at(170, -140, 0.6, thing.tick)),
  ],
  notifications: [
    'A phone with two notifications and a bell',
    staged(
      'blue',
      at(0, 10, 2.2, device.phone('')),
      notice(-20, blend('mint')),
      notice(66, blend('ocean')),
      at(140, -160, 0.85, thing.bell, 14),
    ),
  ],
  coverage: [
    'A phone with full signal beside a mast',
    staged(
      'berry',
      at(170, 20, 1.8, mast),
      at(-140, 10, 2, device.phone(at(0, 0, 0.45, signalBars)), -6),
    ),
  ],
};

export const spots: Sheet['spots'] = {
  assistantSpot: ['The Orvo Assistant', spot(assistant)],
  agentSpot: ['An adviser with a headset', spot(agent)],
};
