import type { Frame } from 'design/theme';

const OFFSET = 8;

/** Returns the position of a list that covers its field and stays within the window. */
export function placeList({ left, top, width }: Frame, windowHeight: number) {
  const maxHeight = windowHeight / 3;
  return { left: left - OFFSET, top: Math.min(top + OFFSET, 2 * maxHeight), width, maxHeight };
}
