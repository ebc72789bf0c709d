import { format, type Tile, type TileList } from 'telemetry/analytics/tiles';

/** What a section tells its screen that it shows. */
export type SectionTrackingData = { sectionName: string; trackingData?: readonly Tile[] };

/** A single tile is reported without a position, unless it is to count as a list. */
export function resolveTiles(section: SectionTrackingData, forceList = false): TileList {
  const { sectionName, trackingData = [] } = section;
  return trackingData.length === 1 && !forceList
    ? format.if(true, sectionName, trackingData[0]?.analyticsElement)
    : format.each(sectionName, trackingData);
}
