import type { TargetLocation } from 'telemetry/personalisation/useTarget';

/** The ids of the journeys that personalisation has chosen, in the order of its locations. */
export function getJourneyIDs(read?: TargetLocation | TargetLocation[]) {
  return Array.isArray(read) ? parseJourneyIdsFromArray(read) : parseJourneyIdsFromMBox(read);
}

/** The first of a list. For a help tile a bare text is no journey's id, as it is among the offers. */
export const getHelpJourneyID = (entry?: TargetLocation): string | undefined =>
  entry?.content?.trimStart().startsWith('[') ? getJourneyIDs(entry)[0] : undefined;

const parseJourneyIdsFromArray = (entries: TargetLocation[]) =>
  entries.flatMap(parseJourneyIdsFromMBox);

function parseJourneyIdsFromMBox(entry?: TargetLocation): string[] {
  if (!entry?.content) return [];
  const ids = readList(entry.content);
  if (Array.isArray(ids)) return ids.filter(Boolean).map(String);

  console.log('Error parsing Target location journey IDs: ', new TypeError('Expected a list'));
  return [];
}

/** A text that is no JSON is one id. */
function readList(content: string): unknown {
  try {
    return JSON.parse(content);
  } catch {
    return [content];
  }
}
