import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { format, type TileList } from 'telemetry/analytics/tiles';

export type OnLoad = (tiles: TileList) => void;

export const nameByHeadings = (section: string, items: readonly { heading: string }[]) =>
  format.each(
    section,
    items.map(({ heading }) => ({ analyticsElement: formatStringForAdobeAnalytics(heading) })),
  );

/** Tells the screen what a piece shows: as soon as there are `tiles`, and after each change. */
export function useReportTiles(tiles: TileList | undefined, onLoad: OnLoad) {
  const report = useEffectEvent(() => tiles && onLoad(tiles));
  const written = JSON.stringify(tiles);
  useEffect(() => {
    if (written) report();
  }, [written]);
}

const keepFirst = (first: TileList | undefined, later: TileList) => first ?? later;

/** The screen's side: what a piece has reported first, and the function by which it does. */
export const useFirstTiles = () => useReducer(keepFirst, undefined);
