import { resolveKey } from 'helpers/screens';

/** Refers to a media item by its full or relative key, or by its position. */
export type MediaReference = { mediaKey?: string; mediaIndex?: number };

/** Returns the full key of a media item in a pod or section, and the test id for its component. */
export function locateMedia(
  holderKey: string,
  { mediaKey = '', mediaIndex }: MediaReference,
  kind: 'image' | 'video' = 'image',
) {
  const key = resolveKey(holderKey, mediaKey);
  const testID = mediaIndex === undefined ? `${key}.${kind}` : `${holderKey}.${kind}.${mediaIndex}`;
  return { key, testID };
}
