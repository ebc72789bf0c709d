/** The devices that the operator sells and connects. Each is about 200 units wide. */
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
  oval,
  paired,
  ring,
  shape,
} from './pen';

const shown = (w: number, h: number, round: number, landscape: Drawing) =>
  cutTo(w, h, round, at(0, 0, Math.max(w / 1200, h / 760), landscape));

export const television = (landscape: Drawing, casing = ink.night) =>
  all(
    box(0, 84, 26, 22, 0, casing),
    box(0, 95, 104, 9, 4, casing),
    box(0, 0, 250, 162, 9, casing),
    at(0, -9, 1, shown(240, 134, 5, landscape)),
    faint(
      0.35,
      Array.from({ length: 23 }, (_, i) => dot(i * 10 - 110, 70, 1.5, ink.lilac)),
    ),
  );

/** A phone with a drawing on its pale screen. */
export const phone = (onScreen: Drawing, screen = ink.mist) =>
  all(
    box(0, 0, 110, 210, 20, ink.night),
    box(0, 0, 100, 200, 15, screen),
    onScreen,
    box(0, -90, 30, 8, 4, ink.night),
  );

export const phoneShowing = (landscape: Drawing) => phone(shown(100, 200, 15, landscape));

export const tablet = (landscape: Drawing) =>
  all(box(0, 0, 200, 146, 14, ink.night), shown(184, 130, 7, landscape));

export const laptop = (landscape: Drawing) =>
  all(
    box(0, -8, 190, 128, 10, ink.night),
    at(0, -8, 1, shown(176, 112, 4, landscape)),
    shape('M-120 54H120Q120 70 104 70H-104Q-120 70-120 54Z', blend('pearl')),
    box(0, 57, 44, 6, 3, ink.lilac),
  );

export const waves = (colour: string) =>
  all(
    dot(0, 52, 15, colour),
    line('M-36 16Q0-16 36 16M-66-16Q0-74 66-16M-96-48Q0-132 96-48', colour, 19),
  );

export const hub = (light = ink.green) =>
  all(
    box(0, 92, 110, 14, 7, ink.lilac),
    box(0, 0, 140, 184, 36, blend('pearl')),
    Array.from({ length: 7 }, (_, i) => line(`M${i * 14 - 42} 22V68`, ink.lilac, 4)),
    ring(0, -38, 24, blend('dusk'), 10),
    dot(0, 2, 6, light),
  );

/** The newer model of the hub. */
export const archedHub = (light = ink.green) =>
  all(
    box(0, 92, 102, 14, 7, ink.lilac),
    shape('M-64-30A64 64 0 0 1 64-30V74Q64 92 46 92H-46Q-64 92-64 74Z', blend('slate')),
    ring(0, -30, 44, '#4149B8', 3),
    ring(0, -30, 30, '#4149B8', 3),
    dot(0, -30, 14, '#4149B8'),
    box(0, 40, 76, 10, 5, blend('dusk')),
    dot(0, 66, 6, light),
  );

export const pod = all(
  shape(
    'M-18-84Q0-94 18-84L66-56Q82-46 82-28V28Q82 46 66 56L18 84Q0 94-18 84L-66 56Q-82 46-82 28V-28Q-82-46-66-56Z',
    blend('pearl'),
  ),
  ring(0, 0, 42, ink.lilac, 4),
  ring(0, 0, 20, blend('dusk'), 9),
  dot(0, 62, 5, ink.green),
);

export const streamingBox = all(
  box(0, 10, 200, 56, 22, blend('slate')),
  box(0, -8, 176, 8, 4, '#4149B8'),
  ring(0, 14, 9, blend('dusk'), 5),
  dot(72, 16, 4, ink.green),
);

export const remote = all(
  box(0, 0, 62, 200, 28, blend('slate')),
  dot(0, -74, 8, ink.pink),
  ring(0, -28, 17, ink.lilac, 8),
  [20, 44, 68].flatMap((y) => [dot(-12, y, 6, ink.lilac), dot(12, y, 6, ink.lilac)]),
);

export const sim = all(
  shape('M-54-90H28L70-48V74Q70 90 54 90H-54Q-70 90-70 74V-74Q-70-90-54-90Z', blend('dusk')),
  box(0, 22, 84, 84, 14, blend('sun')),
  line('M-42 8H-14M-42 36H-14M14 8H42M14 36H42M-14-20V64M14-20V64', '#D9750A', 4),
);

export const gamepad = all(
  shape(
    'M-56-52H56Q92-52 102-6L110 38Q112 70 84 68Q70 66 50 34H-50Q-70 66-84 68Q-112 70-110 38L-102-6Q-92-52-56-52Z',
    blend('pearl'),
  ),
  line('M-74-12H-38M-56-30V6', ink.navy, 13),
  dot(56, -29, 8, ink.pink),
  dot(73, -12, 8, ink.orange),
  dot(56, 5, 8, ink.green),
  dot(39, -12, 8, ink.sky),
  paired(dot(20, 14, 10, ink.lilac)),
);

export const headphones = all(
  line('M-76 30V0A76 76 0 0 1 76 0V30', ink.mist, 18),
  paired(all(box(72, 44, 46, 84, 22, blend('dusk')), box(50, 44, 16, 72, 8, ink.night))),
);

export const speaker = all(
  box(0, 0, 124, 180, 46, blend('slate')),
  oval(0, -64, 42, 12, ink.sky),
  oval(0, -64, 32, 7, ink.night),
  ring(0, 24, 34, ink.lilac, 6),
  dot(0, 24, 14, ink.lilac),
);

export const camera = all(
  box(0, 68, 26, 44, 0, ink.lilac),
  box(0, 90, 104, 16, 8, ink.mist),
  box(0, -16, 140, 140, 48, blend('pearl')),
  dot(0, -16, 50, ink.night),
  dot(0, -16, 27, blend('ocean')),
  dot(-9, -26, 8, ink.white),
  dot(46, -60, 5, ink.green),
);

export const doorbell = all(
  box(0, 0, 88, 200, 40, blend('pearl')),
  dot(0, -48, 30, ink.night),
  dot(0, -48, 14, blend('ocean')),
  ring(0, 48, 24, ink.sky, 8),
);

export const homePhone = all(
  box(0, 84, 116, 32, 14, ink.lilac),
  box(0, -6, 78, 184, 26, blend('slate')),
  box(0, -52, 54, 44, 8, blend('ocean')),
  [-6, 18, 42].flatMap((y) => [-18, 0, 18].map((x) => dot(x, y, 5.5, ink.lilac))),
);

export const plug = all(
  line('M0 40V66Q0 96 40 96H90', ink.sky, 14),
  box(0, -56, 56, 48, 6, ink.lilac),
  [-16, -5, 6, 17].map((x) => line(`M${x} -72v16`, ink.orange, 5)),
  box(0, -2, 84, 72, 14, blend('ocean')),
  box(0, 40, 40, 28, 8, ink.blue),
);
