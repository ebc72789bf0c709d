import type { Frame } from 'design/theme';

const headerCorner = { top: 20, width: 50, height: 40 };

/** Returns the rectangles to dim around a button and the screen's title. */
export const dimAround = ({ left, top, width, height }: Frame, screenHeight: number) => [
  { ...headerCorner, left: 0 },
  { ...headerCorner, right: 0 },
  { top: 60, left: 0, right: 0, height: Math.max(0, top - 60) },
  { top, left: 0, width: left, height },
  { top, left: left + width, right: 0, height },
  { top: top + height, left: 0, right: 0, height: screenHeight },
];
