import type { VectorDocument } from './VectorAnimation';

const constantValue = (k: number | readonly number[]) => ({ a: 0, k });

/** Returns a dot that jumps up, swings and comes to rest within 26 frames. */
function jumpingDot(nm: string, x: number, firstFrame: number) {
  const ease = { o: { x: 0.333, y: 0 }, i: { x: 0.667, y: 1 } };
  const places = [
    { t: firstFrame, s: [x, 0], ...ease },
    { t: firstFrame + 8, s: [x, -200], ...ease },
    { t: firstFrame + 18, s: [x, 33], ...ease },
    { t: firstFrame + 26, s: [x, 0] },
  ];
  return { ty: 'el', nm, d: 1, s: constantValue([83, 83]), p: { a: 1, k: places } };
}

/** The position of each colour along the row of dots, and its red, green and blue values. */
const colorStops = [
  [0.05, 255, 140, 0],
  [0.15, 251.5, 70, 25],
  [0.25, 248, 0, 50],
  [0.35, 251.5, 0, 105],
  [0.45, 255, 0, 160],
  [0.55, 197.5, 20, 207.5],
  [0.651, 140, 40, 255],
  [0.735, 70, 37.5, 255],
  [0.82, 0, 35, 255],
  [0.89, 12.5, 97.5, 255],
  [0.96, 25, 160, 255],
] as const;

const gradientFill = {
  ty: 'gf',
  nm: 'Gradient Fill 1',
  t: 1,
  r: 1,
  o: constantValue(100),
  s: constantValue([-144, 0]),
  e: constantValue([144.005, 0]),
  g: {
    p: colorStops.length,
    k: constantValue(
      colorStops.flatMap(([position, ...color]) => [position, ...color.map((part) => part / 255)]),
    ),
  },
};

const still = {
  o: constantValue(100),
  r: constantValue(0),
  p: constantValue([0, 0]),
  a: constantValue([0, 0]),
  s: constantValue([100, 100]),
};

const dots = {
  ty: 'gr',
  nm: 'Union',
  it: [
    jumpingDot('Ellipse Path 1', -122.5, 10),
    jumpingDot('Ellipse Path 2', -2.5, 15),
    jumpingDot('Ellipse Path 3', 122.5, 20),
    { ty: 'mm', nm: 'Merge Paths 1', mm: 1 },
    gradientFill,
    { ty: 'tr', ...still },
  ],
};

/** Three dots that jump one after the other, in the Lottie format. */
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
      nm: 'shapes',
      st: 0,
      ip: 0,
      op: 120,
      ks: { ...still, p: constantValue([180, 87.5]), s: constantValue([35, 35]) },
      shapes: [dots],
    },
    {
      ty: 1,
      ind: 2,
      nm: 'BG',
      st: 0,
      ip: 0,
      op: 72,
      ks: {
        ...still,
        a: constantValue([360, 360]),
        p: constantValue([137.125, 49.975]),
        s: constantValue([100, 20]),
      },
      sw: 720,
      sh: 720,
      sc: '#ffffff',
    },
  ],
};
