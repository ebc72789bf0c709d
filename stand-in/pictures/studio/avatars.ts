/** Faces for family profiles, and icons for their downtime. */
import {
  all,
  at,
  box,
  cutTo,
  type Drawing,
  dot,
  ink,
  line,
  oval,
  paired,
  ring,
  shape,
} from './pen';
import { moon, sparkle } from './things';

const round = (ground: string, ...face: Drawing[]) =>
  cutTo(240, 240, 120, all(dot(0, 0, 120, ground), at(0, 8, 1, all(face))));
const eyes = paired(all(dot(28, -6, 9, ink.night), dot(31, -9, 3, ink.white)));
const snout = all(
  oval(0, 18, 10, 7, ink.night),
  line('M0 22V30M-14 34Q-6 40 0 30Q6 40 14 34', ink.night, 4),
);

export const avatars = {
  bedtime: round(
    ink.navy,
    at(-6, -6, 0.72, moon),
    at(44, -44, 1, sparkle(ink.white)),
    at(70, -8, 0.6, sparkle(ink.white)),
  ),
  homework: round(
    '#BFF0DA',
    paired(
      all(
        shape('M0-40H82V48H0Z', ink.blue),
        shape('M0-46Q34-68 72-52V34Q34 20 0 42Z', ink.white),
        line('M16-28Q36-38 56-32M16-6Q36-16 56-10M16 16Q36 6 56 12', ink.lilac, 5),
      ),
    ),
    line('M0-44V42', ink.lilac, 3),
  ),
  dinner: round(
    '#FFC98A',
    dot(0, -8, 56, ink.white),
    ring(0, -8, 36, ink.lilac, 5),
    line('M-80-54V42M-92-54V-28Q-80-10-68-28V-54M78 42V-54Q94-34 80-6', ink.navy, 7),
  ),
  quiet: round(
    ink.violet,
    at(
      0,
      -8,
      0.7,
      all(
        dot(0, 76, 20, ink.yellow),
        shape(
          'M0-86Q62-84 62-14Q62 30 84 56Q88 70 72 70H-72Q-88 70-84 56Q-62 30-62-14Q-62-84 0-86Z',
          ink.yellow,
        ),
      ),
    ),
    line('M-60-68L60 52', ink.violet, 26),
    line('M-60-68L60 52', ink.white, 11),
  ),
  nobody: round('#E3E4EE', dot(0, -30, 40, '#9AA3BF'), oval(0, 92, 80, 70, '#9AA3BF')),
  fox: round(
    '#FFE3C2',
    paired(all(shape('M20-50L74-92L76-10Z', ink.orange), shape('M42-46L66-68L67-30Z', ink.night))),
    oval(0, 2, 80, 66, ink.orange),
    paired(shape('M80 6Q30-2 0 34V68Q72 66 80 6Z', ink.white)),
    eyes,
    oval(0, 36, 12, 9, ink.night),
  ),
  panda: round(
    '#BFF0DA',
    paired(dot(56, -54, 26, ink.night)),
    oval(0, 2, 78, 70, ink.white),
    paired(all(at(30, -4, 1, oval(0, 0, 17, 23, ink.night), -24), dot(28, -7, 6, ink.white))),
    at(0, 8, 1, snout),
  ),
  cat: round(
    '#FFD3EA',
    paired(all(shape('M16-54L68-90L74-14Z', ink.violet), shape('M40-50L61-66L64-34Z', ink.pink))),
    oval(0, 4, 78, 66, '#9D63FF'),
    eyes,
    snout,
    paired(line('M44 20L88 14M44 32L86 38', ink.white, 3)),
  ),
  bear: round(
    '#CDE9FF',
    paired(all(dot(56, -52, 26, '#A9642F'), dot(56, -52, 13, '#F2C79B'))),
    oval(0, 2, 76, 70, '#BD7740'),
    oval(0, 28, 33, 27, '#F7DDBF'),
    eyes,
    snout,
  ),
  owl: round(
    '#FFF0B8',
    paired(shape('M20-56L70-84L72-20Z', ink.blue)),
    oval(0, 20, 78, 88, ink.blue),
    oval(0, 96, 52, 50, ink.sky),
    paired(dot(31, -6, 31, ink.white)),
    eyes,
    shape('M-12 16H12L0 42Z', ink.orange),
  ),
  frog: round(
    '#DCD9FF',
    paired(dot(40, -44, 30, ink.green)),
    oval(0, 14, 84, 60, ink.green),
    paired(
      all(dot(40, -44, 19, ink.white), dot(38, -43, 9, ink.night), dot(56, 18, 10, '#FF9CC9')),
    ),
    line('M-34 22Q0 52 34 22', ink.night, 6),
  ),
  rabbit: round(
    '#7CC7FF',
    paired(at(32, -64, 1, all(oval(0, 0, 20, 50, ink.white), oval(0, 0, 9, 34, '#FFB3D9')), 10)),
    at(0, 18, 1, all(oval(0, 4, 68, 60, ink.white), eyes, snout)),
  ),
  lion: round(
    '#FFD9D0',
    ...Array.from({ length: 12 }, (_, i) => at(0, -2, 1, dot(68, 0, 27, '#E8661B'), i * 30)),
    dot(0, 0, 66, ink.yellow),
    oval(0, 28, 27, 22, '#FFF6D6'),
    eyes,
    snout,
  ),
  penguin: round(
    '#C4F3F7',
    oval(0, 24, 78, 98, ink.navy),
    paired(oval(27, 4, 33, 42, ink.white)),
    oval(0, 70, 56, 56, ink.white),
    eyes,
    shape('M-17 14Q0 4 17 14L0 34Z', ink.orange),
  ),
  robot: round(
    '#2B3290',
    line('M0-56V-80', ink.lilac, 6),
    dot(0, -84, 10, ink.pink),
    box(0, 4, 168, 44, 12, ink.sky),
    box(0, 4, 140, 120, 32, ink.mist),
    box(0, -10, 108, 52, 24, ink.night),
    paired(ring(26, -10, 9, '#4BE3A6', 7)),
    line('M-20 38H20', ink.violet, 8),
  ),
};
