import { isDefined, isRecord } from 'helpers/values';

/**
 * Replaces each null in a partial response with the value from the last response. Lists are not
 * filled in, since their items may have moved.
 */
export function fillGaps<Data>(partial: Data, last: unknown): Data {
  if (!isDefined(partial)) return (last ?? partial) as Data;
  if (!isRecord(partial) || !isRecord(last)) return partial;
  const entries = Object.entries(partial).map(([name, value]) => [
    name,
    fillGaps(value, last[name]),
  ]);
  return Object.fromEntries(entries);
}
