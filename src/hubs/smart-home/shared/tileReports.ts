import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { format, type TileList } from 'telemetry/analytics/tiles';

export type OnLoad = (tiles: TileList) => void;

export const nameByHeadings = (section: string, items: readonly { heading: string }[]) =>
  format.each(
    section,
    items.map(({ heading }) => ({ analyticsElement: formatStringForAdobeAnalytics(heading) })),
  );

/** Reports a section's tiles to its screen, once `tiles` is defined and after each change. */
export function useReportTiles(tiles: TileList | undefined, onLoad: OnLoad) {
  const report = useEffectEvent(() => tiles && onLoad(tiles));
  const serialised = JSON.stringify(tiles);
  useEffect(() => {
    if (serialised) report();
  }, [serialised]);
}

const keepFirst = (first: TileList | undefined, later: TileList) => first ?? later;

/**
 * Returns the first tiles that a section reported to the screen, and the callback through which it
 * reports them.
 */
export const useFirstTiles = () => useReducer(keepFirst, undefined);
