import type { Frame } from 'design/theme';

const OFFSET = 8;

/** The list lies over its field, but never so low that it would leave the window. */
export function placeList({ left, top, width }: Frame, windowHeight: number) {
  const maxHeight = windowHeight / 3;
  return { left: left - OFFSET, top: Math.min(top + OFFSET, 2 * maxHeight), width, maxHeight };
}
