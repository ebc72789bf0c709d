/** The basic shapes of all pictures. A drawing is SVG markup centred on (0, 0). */
export type Drawing = string;

export const ink = {
  night: '#0B1150',
  navy: '#1B2175',
  blue: '#2438FF',
  sky: '#19A0FF',
  violet: '#7B2FF7',
  pink: '#FF2E9E',
  red: '#F8254B',
  orange: '#FF8C1A',
  yellow: '#FFD24D',
  green: '#17B978',
  pine: '#0C7F5E',
  lilac: '#B3AEF6',
  mist: '#EEEDFF',
  white: '#FFFFFF',
};

/** Gradients from top left to bottom right. */
const blends = {
  dusk: ['#FF2E9E', '#7B2FF7'],
  ocean: ['#19A0FF', '#2438FF'],
  sun: ['#FFD24D', '#FF8C1A'],
  flame: ['#FF8C1A', '#F8254B'],
  mint: ['#4BE3A6', '#0FA06A'],
  pearl: ['#FFFFFF', '#E6E4FD'],
  slate: ['#2B3290', '#0B1150'],
  silver: ['#F1F3FA', '#9AA3BF'],
};

export const blend = (name: keyof typeof blends) => `url(#${name})`;

const stops = (colours: string[]) =>
  colours
    .map(
      (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
    )
    .join('');

export const all = (...drawings: (Drawing | Drawing[])[]) => drawings.flat().join('');

/** A rectangle, centred on (x, y). */
export const box = (x: number, y: number, w: number, h: number, round: number, fill: string) =>
  `<rect x="${x - w / 2}" y="${y - h / 2}" width="${w}" height="${h}" rx="${round}" fill="${fill}"/>`;

export const dot = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const ring = (x: number, y: number, r: number, colour: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

export const at = (x: number, y: number, scale: number, drawing: Drawing, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

export const faint = (opacity: number, ...drawings: (Drawing | Drawing[])[]) =>
  `<g opacity="${opacity}">${all(...drawings)}</g>`;

/** Adds the drawing's mirror image. */
export const paired = (drawing: Drawing) => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

export function cutTo(w: number, h: number, round: number, drawing: Drawing) {
  const id = `cut-${w}-${h}`;
  return `<clipPath id="${id}">${box(0, 0, w, h, round, '#000')}</clipPath><g clip-path="url(#${id})">${drawing}</g>`;
}

/** A background for a frame of any size, with a gradient from top to bottom. */
export function wash(...colours: string[]) {
  const id = `wash${colours.join('').replaceAll('#', '')}`;
  const gradient = `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="-120" y1="-420" x2="120" y2="360">${stops(colours)}</linearGradient>`;
  return gradient + box(0, 0, 2400, 2400, 0, `url(#${id})`);
}

export function glow(x: number, y: number, r: number, colour: string) {
  const id = `glow${colour.slice(1)}`;
  const gradient = `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity=".75"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;
  return gradient + dot(x, y, r, `url(#${id})`);
}

/** Scatters copies of a drawing over an area. The positions are the same each time. */
export const strew = (
  count: number,
  [w, h]: [number, number],
  draw: (x: number, y: number, index: number) => Drawing,
) =>
  Array.from({ length: count }, (_, index) => {
    const spread = (step: number, size: number) => Math.round((((index * step) % 1) - 0.5) * size);
    return draw(spread(0.7549, w), spread(0.5698, h), index);
  }).join('');

/** Returns an SVG file that shows an area of `[w, h]` around the centre of the drawing. */
export function frame([w, h]: [number, number], drawing: Drawing) {
  const used = Object.entries(blends)
    .filter(([name]) => drawing.includes(`#${name})`))
    .map(
      ([id, colours]) =>
        `<linearGradient id="${id}" x2="1" y2="1">${stops(colours)}</linearGradient>`,
    );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-w / 2} ${-h / 2} ${w} ${h}"><defs>${used.join('')}</defs>${drawing}</svg>\n`;
}
