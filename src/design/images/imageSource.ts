/** A picture shipped with the app, or one from the network. */
export type ImageSource = number | { uri?: string };

/** What tells one picture from another. Absent or empty when there is none. */
export const getAddress = (source?: ImageSource) =>
  typeof source === 'object' ? source.uri : source;

export type ResizeMode = 'contain' | 'cover' | 'stretch' | 'center';

/** The names that the image view has for them. */
export const contentFits = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;
