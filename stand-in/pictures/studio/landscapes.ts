/** Backgrounds that fill a frame of any shape. They stand for what is on TV. */
import {
  all,
  at,
  box,
  dot,
  faint,
  glow,
  ink,
  line,
  oval,
  paired,
  ring,
  shape,
  strew,
  wash,
} from './pen';
import { football, rocket } from './things';

const stars = (count: number) =>
  strew(count, [1300, 1500], (x, y, i) =>
    faint(0.35 + (i % 4) * 0.2, dot(x, y, 1.5 + (i % 3), ink.white)),
  );

/** Fills the area below a skyline, which runs from left to right. */
const land = (skyline: string, fill: string) => shape(`${skyline}V1200H-700Z`, fill);

const pine = shape(
  'M0-150L34-84H18L50-24H28L66 40H8V70H-8V40H-66L-28-24H-50L-18-84H-34Z',
  ink.night,
);

export const mountains = all(
  wash('#3A1C9E', '#C22BB4', '#FF8C5A', '#FFD24D'),
  glow(110, -20, 380, ink.yellow),
  dot(110, -30, 105, '#FFF1BF'),
  land('M-700 90L-470-70L-360 20L-170-170L30 70L150 10L240 80L430-100L700 110', '#A42FB0'),
  shape('M-170-170L-105-92L-145-108L-172-72L-200-112L-248-92Z', '#FFD9EE'),
  shape('M430-100L492-52L450-58L428-30L408-62L372-45Z', '#FFD9EE'),
  land('M-700 190L-520 70L-330 170L-90 80L130 190L340 90L700 220', '#5B21A8'),
  land('M-700 250Q-350 170 0 260T700 240', '#2A1578'),
  land('M-700 340Q-300 280 100 350T700 320', ink.night),
  [
    [-520, 250, 1.3],
    [-420, 270, 0.95],
    [-340, 290, 0.65],
    [400, 310, 0.8],
    [500, 280, 1.25],
  ].map(([x = 0, y = 0, size = 1]) => at(x, y, size, pine)),
  line('M-330-230q18-16 30 4q14-18 32-2M-250-270q14-12 24 3q11-14 25-1', ink.night, 4),
);

export const lighthouse = all(
  wash('#070B3A', '#1B2175', '#2A6BE0'),
  stars(110),
  glow(-330, -200, 200, ink.sky),
  dot(-330, -200, 52, '#FFF6D6'),
  faint(
    0.22,
    shape('M90-170L-700-60V-330Z', ink.yellow),
    shape('M90-170L700-100V-280Z', ink.yellow),
  ),
  land('M-700 170H700', '#143A9C'),
  faint(
    0.5,
    strew(26, [1200, 300], (x, y) => line(`M${x} ${y + 340}h60`, ink.sky, 5)),
  ),
  shape('M-110 250Q-60 130 30 125H170Q290 150 350 250Z', ink.night),
  shape('M52-130H128L152 130H28Z', ink.white),
  shape('M47-76H133L138-24H42ZM37 28H143L148 80H32Z', ink.red),
  glow(90, -170, 130, ink.yellow),
  box(90, -166, 56, 58, 6, '#FFF1BF'),
  box(90, -133, 104, 14, 5, ink.night),
  shape('M50-192L90-232L130-192Z', ink.red),
  shape('M-360 205H-230L-255 232H-340Z', ink.night),
  shape('M-298 196V95L-236 196ZM-308 196V120L-352 196Z', ink.mist),
);

const floodlight = all(
  faint(0.13, shape('M-430-250L160 300H-420Z', ink.white)),
  line('M-440-230V40', ink.night, 12),
  glow(-440, -260, 190, ink.white),
  at(
    -440,
    -260,
    1,
    all(
      box(0, 0, 124, 70, 12, ink.night),
      [-38, 0, 38].flatMap((x) => [dot(x, -15, 12, ink.white), dot(x, 15, 12, ink.white)]),
    ),
    -12,
  ),
);

export const stadium = all(
  wash('#070B3A', '#2A1FA8', '#7B2FF7'),
  paired(floodlight),
  land('M-700-90Q0 60 700-90', ink.navy),
  strew(330, [1300, 110], (x, y, i) =>
    faint(
      0.7,
      dot(x, y + 52 - (x * x) / 7000, 5, [ink.pink, ink.sky, ink.white, ink.yellow][i % 4] ?? ''),
    ),
  ),
  land('M-700 130Q0 90 700 130', ink.green),
  faint(
    0.3,
    [-4, -2, 0, 2].map((n) =>
      shape(`M${n * 130} 118H${n * 130 + 130}L${n * 620 + 620} 1200H${n * 620}Z`, ink.pine),
    ),
  ),
  line('M-700 165Q0 130 700 165M-330 270a330 75 0 1 0 660 0a330 75 0 1 0-660 0', '#FFFFFFAA', 6),
  faint(0.35, oval(0, 262, 110, 20, ink.night)),
  at(0, 120, 1.45, football, 14),
);

export const space = all(
  wash('#070B3A', '#2A1578', '#6A1FB8'),
  stars(170),
  glow(190, 30, 420, ink.pink),
  at(
    190,
    40,
    1,
    all(
      line('M-290 0A290 62 0 0 1 290 0', ink.lilac, 22),
      dot(0, 0, 165, 'url(#flame)'),
      faint(
        0.3,
        line('M-130-70Q0-40 130-70M-150-10Q0 25 150-10M-110 100Q0 125 110 100', ink.yellow, 18),
      ),
      line('M-290 0A290 62 0 0 0 290 0', ink.mist, 22),
    ),
    -18,
  ),
  dot(-430, 210, 56, 'url(#ocean)'),
  dot(450, -250, 28, 'url(#mint)'),
  at(-220, -50, 1.15, rocket, 38),
);

const tower = (x: number, w: number, h: number, fill: string, isLit: boolean) =>
  all(
    box(x, 800 - h / 2, w, 1000 + h, 6, fill),
    isLit
      ? Array.from({ length: 39 }, (_, i) =>
          (i * 7 + x) % 5 < 2
            ? box(
                x + ((i % 3) - 1) * (w / 4),
                332 - h + Math.floor(i / 3) * 42,
                14,
                20,
                3,
                ink.yellow,
              )
            : '',
        )
      : [],
  );

export const city = all(
  wash('#1B1470', '#8A25C4', '#FF5C8A', '#FFB35C'),
  stars(40),
  glow(-60, -110, 300, ink.pink),
  dot(-60, -120, 120, '#FFE3EF'),
  [330, 420, 300, 390, 280, 460, 350, 410, 310].map((h, i) =>
    tower(i * 150 - 590, 118, h, '#5B21A8', false),
  ),
  [220, 330, 180, 270, 380, 200, 300, 170, 250]
    .map((h, i) => tower(i * 146 - 520 + 600, 122, h, ink.night, true))
    .map((drawing) => at(-640, 0, 1, drawing)),
);

const fish = (fill: string) =>
  all(
    shape('M40 0L100-42Q86 0 100 42Z', fill),
    oval(0, 0, 66, 42, fill),
    line('M2-36Q16 0 2 36', ink.white, 11),
    dot(-36, -8, 7, ink.night),
  );

const weed = (colour: string) =>
  line('M0 200Q-40 120 0 60T0-70M50 200Q90 140 56 90T66 0M-50 200Q-90 160-66 100', colour, 22);

export const reef = all(
  wash('#35D6E8', '#1680F0', '#1B2175'),
  faint(
    0.12,
    [-380, -80, 240].map((x) => shape(`M${x} -800h120L${x + 60} 400h-260Z`, ink.white)),
  ),
  faint(
    0.5,
    strew(22, [1200, 1100], (x, y, i) => ring(x, y, 6 + (i % 4) * 4, ink.white, 3)),
  ),
  at(-450, 170, 1.2, weed(ink.green)),
  at(460, 190, 1.1, weed(ink.pink)),
  land('M-700 330Q-300 260 50 340T700 310', ink.night),
  at(-20, -10, 2.1, fish(ink.orange)),
  at(310, -170, 0.8, fish(ink.yellow)),
  at(-320, -160, 0.6, fish(ink.pink)),
  at(240, 170, 0.6, fish(ink.yellow)),
);
