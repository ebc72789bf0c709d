import { useCallback, useState } from 'react';
import type { TileList } from 'telemetry/analytics/tiles';

const noTiles: TileList = [];

/** Lets a screen hold back its hub report until the card has said what it shows. Once is final. */
export function useProductRecommendation(shouldWait: boolean) {
  const [isExpected] = useState(shouldWait);
  const [report, setReport] = useState<TileList>();

  return {
    onRecommendationTileLoad: useCallback(
      (tiles: TileList) => setReport((first) => first ?? tiles),
      [],
    ),
    shouldWaitForRecommendationTileToLoad: isExpected && !report,
    hasRecommendationData: !report || report.length > 0,
    recommendationTileData: report ?? noTiles,
  };
}
