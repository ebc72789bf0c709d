/** Everyday objects. Each is about 200 units wide. */
import {
  all,
  at,
  blend,
  box,
  cutTo,
  dot,
  faint,
  ink,
  line,
  oval,
  paired,
  ring,
  shape,
} from './pen';

export const sparkle = (fill: string) =>
  shape('M0-20Q3-3 20 0Q3 3 0 20Q-3 3-20 0Q-3-3 0-20Z', fill);

export const star = (fill: string) =>
  `<path d="M0-84L25-30L84-23L40 17L52 76L0 46L-52 76L-40 17L-84-23L-25-30Z" fill="${fill}" stroke="${fill}" stroke-width="14" stroke-linejoin="round"/>`;

const badge = (fill: string, mark: string) => all(dot(0, 0, 90, fill), line(mark, ink.white, 20));
export const tick = badge(blend('mint'), 'M-40 2L-12 30L42-28');
export const warning = badge(blend('flame'), 'M0-44V8M0 44v1');
export const information = badge(blend('ocean'), 'M0 44V-6M0-42v-1');
export const question = badge(blend('dusk'), 'M-26-24Q-24-48 2-48Q28-46 28-22Q28-8 2 4V12M2 48v1');
export const pause = badge(blend('sun'), 'M-22-34V34M22-34V34');
export const plus = badge(blend('ocean'), 'M-38 0H38M0-38V38');
export const arrowUp = badge(blend('ocean'), 'M0 44V-40M-36-6L0-42L36-6');
export const power = badge(blend('flame'), 'M0-50V-6M-30-28A44 44 0 1 0 30-28');
export const swap = badge(blend('dusk'), 'M-42-22H40L20-42M42 22H-40L-20 42');
export const play = all(dot(0, 0, 90, blend('dusk')), shape('M-24-44L48 0L-24 44Z', ink.white));

const writing = (...lines: [y: number, width: number][]) =>
  lines.map(([y, width]) => line(`M-48 ${y}h${width}`, ink.lilac, 9));

export const bill = all(
  shape('M-72-84Q-72-98-58-98H58Q72-98 72-84V98L48 84L24 98L0 84L-24 98L-48 84L-72 98Z', ink.white),
  ring(-34, -58, 13, blend('dusk'), 8),
  writing([-16, 96], [8, 62]),
  box(0, 50, 106, 30, 10, blend('ocean')),
  line('M-38 50h26M20 50h18', ink.white, 7),
);

export const agreement = all(
  box(0, 0, 146, 192, 14, ink.white),
  writing([-62, 60], [-34, 96], [-10, 96], [14, 70]),
  line('M-48 62Q-30 30-26 54T-6 56T22 58', ink.blue, 6),
  at(
    66,
    10,
    1,
    all(box(0, -10, 22, 110, 7, blend('dusk')), shape('M-11 44H11L0 70Z', ink.night)),
    36,
  ),
);

export const checklist = all(
  box(0, 4, 150, 188, 18, ink.white),
  box(0, -88, 66, 26, 10, blend('dusk')),
  [-42, 6, 54].map((y, i) =>
    all(
      i < 2 ? at(-40, y, 0.18, tick) : ring(-40, y, 14, ink.lilac, 5),
      line(`M-10 ${y}h60`, ink.lilac, 9),
    ),
  ),
);

export const card = all(
  box(0, 0, 204, 132, 18, blend('ocean')),
  box(-58, -14, 40, 32, 7, blend('sun')),
  line('M-76 36h34M-26 36h34', ink.white, 9),
  faint(0.8, dot(52, 34, 15, ink.white), dot(70, 34, 15, ink.pink)),
);

export const envelope = all(
  box(0, 0, 200, 138, 16, blend('pearl')),
  line('M-86-54L0 14L86-54', '#A9A4F2', 8),
);

export const unreadMessage = all(envelope, dot(92, -62, 24, ink.pink));

export const calendar = all(
  box(0, 6, 180, 168, 22, ink.white),
  shape('M-90-30V-56Q-90-78-68-78H68Q90-78 90-56V-30Z', blend('dusk')),
  paired(line('M44-92v30', ink.night, 12)),
  [0, 1, 2].flatMap((row) =>
    [0, 1, 2, 3].map((i) =>
      box(i * 38 - 57, row * 30, 24, 18, 6, row === 1 && i === 2 ? ink.blue : ink.lilac),
    ),
  ),
);

export const clock = all(
  dot(0, 0, 92, blend('ocean')),
  dot(0, 0, 74, ink.white),
  line('M0-48V0L34 22', ink.night, 11),
  dot(0, 0, 9, ink.pink),
);

export const hourglass = all(
  shape('M-54-80H54Q54-24 10 0Q54 24 54 80H-54Q-54 24-10 0Q-54-24-54-80Z', blend('pearl')),
  shape('M-34-44H34Q24-20 0-8Q-24-20-34-44ZM0 30Q38 48 42 76H-42Q-38 48 0 30Z', blend('sun')),
  line('M-64-86H64M-64 86H64', ink.violet, 18),
);

export const moon = shape('M14-90A92 92 0 1 0 90 24A72 72 0 0 1 14-90Z', blend('sun'));

export const gift = all(
  paired(line('M0-48Q22-104 52-86Q70-56 0-48', ink.yellow, 13)),
  box(0, 36, 156, 116, 12, blend('dusk')),
  box(0, -28, 180, 42, 10, ink.pink),
  box(0, 22, 32, 144, 0, blend('sun')),
);

export const crown = (fill = blend('sun')) =>
  all(
    shape('M-80 50L-96-44L-44-4L0-72L44-4L96-44L80 50Z', fill),
    box(0, 66, 164, 22, 9, fill),
    dot(0, -76, 13, ink.white),
    paired(dot(96, -48, 11, ink.white)),
    dot(0, 18, 14, ink.pink),
  );

export const ticket = (fill: string) =>
  all(
    shape(
      'M-92-56H92Q104-56 104-44V-18A18 18 0 0 0 104 18V44Q104 56 92 56H-92Q-104 56-104 44V18A18 18 0 0 0-104-18V-44Q-104-56-92-56Z',
      fill,
    ),
    [-36, -12, 12, 36].map((y) => line(`M54 ${y - 4}v8`, ink.white, 5)),
    at(-18, 2, 0.36, star(ink.white)),
  );

export const popcorn = all(
  [
    [-48, -44],
    [-22, -70],
    [14, -76],
    [46, -48],
    [0, -44],
  ].map(([x = 0, y = 0], i) => dot(x, y, 28, i % 2 ? '#FFF1BF' : '#FFE08A')),
  shape('M-70-36H70L52 98H-52Z', ink.white),
  shape('M-70-36H-42L-31 98H-52ZM-14-36H14L10 98H-10ZM42-36H70L52 98H31Z', ink.red),
);

export const coffee = all(
  shape('M-58-52H58L44 88Q43 98 32 98H-32Q-43 98-44 88Z', blend('pearl')),
  shape('M-54-10H54L48 50H-48Z', blend('flame')),
  box(0, -58, 134, 20, 8, ink.night),
  box(0, -74, 100, 20, 8, ink.night),
  at(0, 21, 0.2, star(ink.white)),
);

export const pizza = all(
  shape('M-78-62Q0-98 78-62L0 100Z', ink.yellow),
  line('M-78-66Q0-104 78-66', ink.orange, 24),
  dot(-26, -36, 16, ink.red),
  dot(26, -22, 14, ink.red),
  dot(-4, 26, 13, ink.red),
  oval(10, -54, 9, 5, ink.green),
  oval(-20, -4, 5, 8, ink.green),
);

const patch = shape('M0-30L29-9L18 24H-18L-29-9Z', ink.night);
export const football = cutTo(
  180,
  180,
  90,
  all(
    dot(0, 0, 90, blend('pearl')),
    patch,
    [0, 72, 144, 216, 288].map((turn) =>
      at(
        0,
        0,
        1,
        all(line('M0-30V-62M-27-80L-55-60', ink.night, 3), at(0, -88, 1, patch, 180)),
        turn,
      ),
    ),
  ),
);

export const rocket = all(
  shape('M-22 60Q0 170 22 60Z', blend('sun')),
  paired(shape('M30 10Q72 36 66 86L26 60Z', ink.pink)),
  shape('M0-104Q62-44 32 64H-32Q-62-44 0-104Z', blend('pearl')),
  shape('M0-104Q22-82 32-56H-32Q-22-82 0-104Z', ink.pink),
  dot(0, -14, 21, ink.navy),
  dot(0, -14, 14, blend('ocean')),
);

export const gauge = all(
  shape('M-104 62V36A104 104 0 0 1 104 36V62Z', ink.white),
  line('M-76 38A76 76 0 0 1 76 38', ink.lilac, 18),
  line('M-76 38A76 76 0 0 1 54-16', ink.pink, 18),
  line('M0 38L40-4', ink.night, 10),
  dot(0, 38, 14, ink.night),
);

export const shield = (mark = 'M-32 0L-8 24L36-24') =>
  all(
    shape('M0-98Q40-72 82-70V0Q82 70 0 102Q-82 70-82 0V-70Q-40-72 0-98Z', blend('ocean')),
    faint(0.18, shape('M0-98Q-40-72-82-70V0Q-82 70 0 102Z', ink.white)),
    line(mark, ink.white, 17),
  );

export const padlock = all(
  line('M-42-10V-42A42 42 0 0 1 42-42V-10', ink.lilac, 20),
  box(0, 36, 150, 116, 24, blend('sun')),
  dot(0, 26, 16, ink.night),
  line('M0 30V60', ink.night, 12),
);

export const key = at(
  0,
  0,
  1,
  all(
    line('M-20 0H96M62 0V32M92 0V26', ink.orange, 20),
    dot(-54, 0, 50, blend('sun')),
    dot(-64, 0, 16, ink.white),
  ),
  -35,
);

export const chain = at(
  0,
  0,
  1,
  all(
    line('M-18-34H-62A34 34 0 0 0-62 34H-18', ink.pink, 22),
    line('M18-34H62A34 34 0 0 1 62 34H18', ink.sky, 22),
    line('M-40 0H40', ink.yellow, 22),
  ),
  -35,
);

export const bell = all(
  dot(0, 76, 20, ink.orange),
  shape(
    'M0-86Q62-84 62-14Q62 30 84 56Q88 70 72 70H-72Q-88 70-84 56Q-62 30-62-14Q-62-84 0-86Z',
    blend('sun'),
  ),
  dot(58, -62, 24, ink.pink),
);

export const bubbles = all(
  shape(
    'M10-20H80Q104-20 104 4V44Q104 68 84 68V94L54 68H10Q-14 68-14 44V4Q-14-20 10-20Z',
    blend('dusk'),
  ),
  shape(
    'M-76-84H22Q50-84 50-56V-6Q50 22 22 22H-44L-80 52V22Q-104 20-104-6V-56Q-104-84-76-84Z',
    ink.white,
  ),
  [-62, -27, 8].map((x) => dot(x, -31, 10, ink.blue)),
);

export const magnifier = all(
  line('M34 34L84 84', ink.violet, 28),
  dot(-16, -16, 76, blend('ocean')),
  dot(-16, -16, 56, ink.white),
  line('M-52-22A36 36 0 0 1-20-52', ink.lilac, 9),
);

export const flask = all(
  shape('M-22-84H22V-26L80 70Q90 96 62 96H-62Q-90 96-80 70L-22-26Z', blend('pearl')),
  shape('M-44 26H44L70 72Q74 86 60 86H-60Q-74 86-70 72Z', blend('dusk')),
  line('M-30-88H30', ink.violet, 14),
  dot(-16, 58, 9, ink.white),
  dot(18, 48, 6, ink.white),
  dot(4, 0, 8, ink.pink),
);

export const cog = (fill: string) =>
  all(
    [0, 45, 90, 135].map((turn) => at(0, 0, 1, box(0, 0, 40, 188, 10, fill), turn)),
    dot(0, 0, 72, fill),
    dot(0, 0, 30, ink.white),
  );

export const cone = all(
  shape('M-14-92H14L62 78H-62Z', blend('flame')),
  shape('M-28-42H28L37-10H-37ZM-45 20H45L54 50H-54Z', ink.white),
  box(0, 84, 170, 20, 8, ink.red),
);

export const trafficLight = all(
  box(0, 0, 92, 204, 32, blend('slate')),
  faint(0.35, dot(0, -60, 24, ink.red), dot(0, 60, 24, ink.green)),
  dot(0, 0, 24, ink.yellow),
);

export const priceTag = at(
  0,
  0,
  1,
  all(
    shape('M-50-58H84Q100-58 100-42V42Q100 58 84 58H-50L-104 0Z', blend('flame')),
    dot(-60, 0, 11, ink.white),
    line('M2 28L54-28', ink.white, 10),
    ring(4, -18, 11, ink.white, 8),
    ring(52, 18, 11, ink.white, 8),
  ),
  -25,
);

export const parcel = all(
  shape('M0-88L88-48L0-8L-88-48Z', '#FFD08A'),
  shape('M-88-48L0-8V96L-88 54Z', '#FFAE4D'),
  shape('M88-48L0-8V96L88 54Z', '#F08A24'),
  shape('M-56-62L-32-73L56-33V2L32 13V-22Z', ink.violet),
);

export const van = all(
  shape('M-104-58H40Q58-58 68-42L88-10Q116-4 116 20V42H-116V-46Q-116-58-104-58Z', blend('pearl')),
  shape('M34-44H46Q52-44 56-38L72-10H34Z', ink.navy),
  box(0, 22, 232, 12, 0, blend('dusk')),
  ring(-44, -20, 17, blend('dusk'), 9),
  line('M-96-68H20M-76-68v8M0-68v8', ink.lilac, 6),
  paired(all(dot(66, 44, 23, ink.night), dot(66, 44, 9, ink.lilac))),
);

export const house = all(
  box(52, -66, 24, 48, 3, ink.lilac),
  shape('M-80-14L0-82L80-14V92H-80Z', blend('pearl')),
  line('M-98-6L0-88L98-6', ink.pink, 18),
  shape('M-20 92V46A20 20 0 0 1 20 46V92Z', ink.blue),
  paired(box(50, 30, 30, 34, 6, ink.yellow)),
  dot(0, -24, 15, ink.yellow),
);

export const plant = all(
  [-38, -14, 12, 36].map((turn, i) =>
    at(0, 36, 1, shape('M0 0Q-34-70 0-136Q34-70 0 0Z', i % 2 ? ink.green : ink.pine), turn),
  ),
  shape('M-40 30H40L30 100H-30Z', blend('flame')),
);

export const lamp = all(
  line('M0-50V96M-26 98H26', ink.lilac, 6),
  shape('M-22-100H22L38-48H-38Z', blend('sun')),
);

export const person = (
  skin: string,
  hair: string,
  top: string,
  hairdo: 'short' | 'long' | 'curls',
) =>
  all(
    hairdo === 'long' ? box(0, -20, 104, 132, 50, hair) : '',
    hairdo === 'curls'
      ? [-150, -120, -90, -60, -30, 0, 180].map((turn) => at(0, -38, 1, dot(40, 0, 25, hair), turn))
      : [],
    shape('M-74 100Q-74 30 0 30Q74 30 74 100Z', top),
    box(0, 22, 28, 44, 14, skin),
    oval(0, -28, 40, 44, skin),
    shape('M-43-28Q-48-80 0-80Q48-80 43-28Q34-46 22-54Q-10-40-36-46Z', hair),
    paired(dot(15, -26, 4, ink.night)),
    line('M-11-7Q0 3 11-7', ink.night, 4),
  );

/** Two arrows that form a circle. */
export const pairing = all(
  dot(0, 0, 90, blend('dusk')),
  [0, 180].map((turn) =>
    at(0, 0, 1, line('M-44-12A46 46 0 0 1 40-24M44-50V-20H14', ink.white, 14), turn),
  ),
);
