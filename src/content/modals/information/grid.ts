import type { ContentPod } from 'core/content';
import { spacingScale } from 'design/theme/spacingScale';
import type { FollowLink } from '../useFollowPodLink';

const COLUMN_WIDTH = 92;
const MAX_COLUMNS = 3;

export type GridTile = {
  tileKey: string;
  text: string;
  imageUrl: string;
  blurHash?: string;
  onPress?: () => void;
};

/** Returns the number of columns and their width. Larger text results in fewer columns. */
export function measureGrid(windowWidth: number, fontScale: number) {
  const width = Math.max(windowWidth - 2 * spacingScale.m, 0);
  const fitting = Math.floor(width / (COLUMN_WIDTH * fontScale));
  const columns = Math.max(Math.min(fitting, MAX_COLUMNS), 1);
  return { columns, tileWidth: width / columns };
}

/**
 * Converts pods to tiles. Skips pods without an image or a heading. A tile without a link cannot be
 * pressed.
 */
export const toGridTiles = (pods: readonly ContentPod[], follow: FollowLink): GridTile[] =>
  pods.flatMap(({ key = '', heading, media: [picture] = [], cta: [link] = [] }) => {
    if (!heading || !picture?.asset?.url) return [];
    return {
      tileKey: key,
      text: heading,
      imageUrl: picture.asset.url,
      blurHash: picture.asset_blurhash?.blurHash,
      onPress: link?.url ? () => follow(link.url) : undefined,
    };
  });
