import { format, type Tile, type TileList } from 'telemetry/analytics/tiles';

/** The tiles that a section reports to its screen. */
export type SectionTrackingData = { sectionName: string; trackingData?: readonly Tile[] };

/**
 * Returns a section's tiles for the hub report. The report numbers the tiles of a list ("p1",
 * "p2"). A single tile gets no number, unless `forceList` is true.
 */
export function resolveTiles(section: SectionTrackingData, forceList = false): TileList {
  const { sectionName, trackingData = [] } = section;
  return trackingData.length === 1 && !forceList
    ? format.if(true, sectionName, trackingData[0]?.analyticsElement)
    : format.each(sectionName, trackingData);
}
