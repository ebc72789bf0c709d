import { resolveKey } from 'helpers/screens';

/** A screen names a media item by its key, which may be relative, or by its position. */
export type MediaReference = { mediaKey?: string; mediaIndex?: number };

/** The full key of a place in a pod or section, and the test identifier of what is drawn there. */
export function locateMedia(
  holderKey: string,
  { mediaKey = '', mediaIndex }: MediaReference,
  kind: 'image' | 'video' = 'image',
) {
  const key = resolveKey(holderKey, mediaKey);
  const testID = mediaIndex === undefined ? `${key}.${kind}` : `${holderKey}.${kind}.${mediaIndex}`;
  return { key, testID };
}
