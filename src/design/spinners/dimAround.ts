import type { Frame } from 'design/theme';

const headerCorner = { top: 20, width: 50, height: 40 };

/** What to dim so that a button and the title of its screen stay clear. */
export const dimAround = ({ left, top, width, height }: Frame, screenHeight: number) => [
  { ...headerCorner, left: 0 },
  { ...headerCorner, right: 0 },
  { top: 60, left: 0, right: 0, height: Math.max(0, top - 60) },
  { top, left: 0, width: left, height },
  { top, left: left + width, right: 0, height },
  { top: top + height, left: 0, right: 0, height: screenHeight },
];
