import type { TargetLocation } from 'telemetry/personalisation/useTarget';

/** Returns the ids of the journeys selected by personalisation, in the order of its locations. */
export function getJourneyIDs(locations?: TargetLocation | TargetLocation[]) {
  return Array.isArray(locations)
    ? parseJourneyIdsFromArray(locations)
    : parseJourneyIdsFromMBox(locations);
}

/** Returns the first id of a JSON list. Content that is not JSON counts as an id only for offers. */
export function getHelpJourneyID(entry?: TargetLocation): string | undefined {
  const [id] = getJourneyIDs(entry);
  return id === entry?.content ? undefined : id;
}

const parseJourneyIdsFromArray = (entries: TargetLocation[]) =>
  entries.flatMap(parseJourneyIdsFromMBox);

function parseJourneyIdsFromMBox(entry?: TargetLocation): string[] {
  if (!entry?.content) return [];
  const ids = parseIds(entry.content);
  if (Array.isArray(ids)) return ids.filter(Boolean).map(String);

  console.log('Error parsing Target location journey IDs: ', new TypeError('Expected a list'));
  return [];
}

/** Parses a JSON list of ids. Content that is not JSON counts as a single id. */
function parseIds(content: string): unknown {
  try {
    return JSON.parse(content);
  } catch {
    return [content];
  }
}
