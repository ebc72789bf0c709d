import { useCallback, useState } from 'react';
import type { TileList } from 'telemetry/analytics/tiles';

const noTiles: TileList = [];

/** Lets a screen delay its hub tracking until the card first reports its tiles. */
export function useProductRecommendation(shouldWait: boolean) {
  const [isExpected] = useState(shouldWait);
  const [report, setReport] = useState<TileList>();

  return {
    onRecommendationTileLoad: useCallback(
      // If the recommended product is gone later, the hub's other offers take its place for good.
      (tiles: TileList) => setReport((first) => (first && tiles.length > 0 ? first : tiles)),
      [],
    ),
    shouldWaitForRecommendationTileToLoad: isExpected && !report,
    hasRecommendationData: !report || report.length > 0,
    recommendationTileData: report ?? noTiles,
  };
}
