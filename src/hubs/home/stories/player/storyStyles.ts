import { palette } from 'design/theme';

/** Darkens the video behind white text and icons. */
export const shade = '#00000050';
const clear = '#00000000';

export const STORY_HEADER_GRADIENT = [shade, clear] as const;
export const STORY_FOOTER_GRADIENT = [clear, shade] as const;

export const textOnVideo = {
  color: palette.white,
  textShadowColor: palette.black,
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
} as const;
