/** Shared compositions, which give all pictures the same look. */
import * as device from './devices';
import { all, at, type Drawing, dot, faint, glow, ink, oval, ring, strew, wash } from './pen';
import * as thing from './things';

/** The alternative text, and the drawing. */
export type Described = [alt: string, drawing: Drawing];

const moods = {
  blue: ['#0B1150', '#2438FF', ink.sky],
  violet: ['#1B1470', '#7B2FF7', ink.pink],
  berry: ['#4A129C', '#E0248C', ink.orange],
  teal: ['#0B2A66', '#0C8F8F', '#4BE3A6'],
  night: ['#070B3A', '#2A1FA8', ink.violet],
} as const;

const twinkles = strew(26, [1150, 1400], (x, y, i) =>
  Math.abs(x) < 300 && Math.abs(y) < 260
    ? ''
    : faint(
        0.35 + (i % 3) * 0.25,
        i % 2 ? at(x, y, 0.6 + (i % 3) * 0.3, thing.sparkle(ink.white)) : dot(x, y, 5, ink.white),
      ),
);

/**
 * Places objects in a pool of light. They stay near the middle, so that they remain visible however
 * the picture is cropped.
 */
export function staged(mood: keyof typeof moods, ...things: Drawing[]) {
  const [above, below, light] = moods[mood];
  return all(
    wash(above, below),
    glow(0, 20, 520, light),
    [300, 410, 530].map((r, i) => faint(0.13 - i * 0.035, ring(0, 0, r, ink.white, 3))),
    twinkles,
    faint(0.22, oval(0, 222, 300, 22, ink.night)),
    things,
  );
}

export const lead = (drawing: Drawing, turn = 0) => at(0, 10, 2, drawing, turn);
export const left = (drawing: Drawing, turn = 0) => at(-270, 112, 1.05, drawing, turn);
export const right = (drawing: Drawing, turn = 0) => at(270, 112, 1.05, drawing, turn);
export const corner = (drawing: Drawing) => at(170, -130, 0.72, drawing);
export const onPhone = (drawing: Drawing) => device.phone(at(0, 0, 0.4, drawing));

const plate = dot(0, 0, 120, '#CFCCFF');

/** One object on a round plate. */
export const spot = (drawing: Drawing, mark?: Drawing) =>
  all(plate, at(0, 0, 0.78, drawing), mark ? at(70, 66, 0.42, mark) : '');

/** What a file in `sheets/` can export. */
export type Sheet = {
  /** Full-size pictures for heroes, cards and articles. */
  scenes?: Record<string, Described>;
  /** The names of scenes that also exist upright, as "<name>Tall". */
  upright?: readonly string[];
  /**
   * The names of scenes that also exist as films, as "<name>Film". A banner also has a poster,
   * "<name>Banner".
   */
  filmed?: Record<string, 'wide' | 'banner' | 'tall' | 'square'>;
  /** Square drawings for tiles, rows and notices, served as SVG. */
  spots?: Record<string, Described>;
  /** Drawings of any other shape, such as logos and diagrams, served as SVG. */
  figures?: Record<string, [...Described, size: [width: number, height: number]]>;
};
