/** A picture bundled with the app, or one from the network. */
export type ImageSource = number | { uri?: string };

/** Returns the URL or file id of a picture. Undefined or empty if there is no picture. */
export const getAddress = (source?: ImageSource) =>
  typeof source === 'object' ? source.uri : source;

export type ResizeMode = 'contain' | 'cover' | 'stretch' | 'center';

/** Maps our resize modes to the image library's names. */
export const contentFits = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;
