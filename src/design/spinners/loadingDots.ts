import type { VectorDocument } from './VectorAnimation';

const fixed = (k: number | readonly number[]) => ({ a: 0, k });

/** Jumps up, swings through and comes to rest, 26 frames after it began. */
function jumpingDot(x: number, firstFrame: number) {
  const ease = { o: { x: 0.333, y: 0 }, i: { x: 0.667, y: 1 } };
  const places = [
    { t: firstFrame, s: [x, 0], ...ease },
    { t: firstFrame + 8, s: [x, -200], ...ease },
    { t: firstFrame + 18, s: [x, 33], ...ease },
    { t: firstFrame + 26, s: [x, 0] },
  ];
  return { ty: 'el', d: 1, s: fixed([83, 83]), p: { a: 1, k: places } };
}

/** Where a colour stands along the row of dots, and its parts of red, green and blue. */
const colorStops = [
  [0.05, 0xff, 0x8c, 0x00],
  [0.25, 0xf8, 0x00, 0x32],
  [0.45, 0xff, 0x00, 0xa0],
  [0.651, 0x8c, 0x28, 0xff],
  [0.82, 0x00, 0x23, 0xff],
  [0.96, 0x19, 0xa0, 0xff],
] as const;

const gradientFill = {
  ty: 'gf',
  t: 1,
  r: 1,
  o: fixed(100),
  s: fixed([-144, 0]),
  e: fixed([144.005, 0]),
  g: {
    p: colorStops.length,
    k: fixed(
      colorStops.flatMap(([position, ...color]) => [position, ...color.map((part) => part / 255)]),
    ),
  },
};

const still = {
  o: fixed(100),
  r: fixed(0),
  p: fixed([0, 0]),
  a: fixed([0, 0]),
  s: fixed([100, 100]),
};

const dots = {
  ty: 'gr',
  it: [
    jumpingDot(-122.5, 10),
    jumpingDot(-2.5, 15),
    jumpingDot(122.5, 20),
    { ty: 'mm', mm: 1 },
    gradientFill,
    { ty: 'tr', ...still },
  ],
};

/** Three dots that jump one after the other, in the format of Lottie. */
export const loadingDots: VectorDocument = {
  v: '5.12.1',
  nm: 'Loading dots',
  fr: 23.976,
  ip: 10,
  op: 46,
  w: 360,
  h: 120,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      st: 0,
      ip: 0,
      op: 120,
      ks: { ...still, p: fixed([180, 87.5]), s: fixed([35, 35]) },
      shapes: [dots],
    },
  ],
};
