/** A medal for each tier of the loyalty programme. */
import { all, at, dot, faint, ink, ring, shape } from '../pen';
import { type Described, left, right, type Sheet, staged } from '../stage';
import * as thing from '../things';

type Mood = Parameters<typeof staged>[0];

const ribbon = (side: number, colour: string) =>
  at(side * 62, 130, 1, shape('M-40-90H40V92L0 62L-40 92Z', colour), side * -16);

const medal = (
  metal: string,
  mood: Mood,
  [dark, face, light]: [string, string, string],
): Described => [
  `A ${metal} medal with a crown`,
  staged(
    mood,
    left(thing.ticket(ink.pink), -14),
    right(thing.popcorn, 10),
    ribbon(-1, ink.pink),
    ribbon(1, ink.sky),
    at(
      0,
      -40,
      1,
      all(
        dot(0, 0, 172, light),
        dot(0, 0, 150, face),
        dot(0, 0, 134, dark),
        faint(0.35, ring(0, 0, 122, light, 3)),
        at(0, 0, 0.88, thing.crown(light)),
      ),
    ),
  ),
];

export const scenes = {
  vipSilver: medal('silver', 'blue', ['#708186', '#A1ACB2', '#E6ECEF']),
  vipGold: medal('gold', 'night', ['#B8761A', '#E6BB63', '#FFE7A8']),
  vipPlatinum: medal('platinum', 'violet', ['#56547A', '#9D9DCE', '#E4E3FA']),
  vipDiamond: medal('diamond', 'teal', ['#191919', '#7FD6F2', '#E3F9FF']),
} satisfies Sheet['scenes'];
