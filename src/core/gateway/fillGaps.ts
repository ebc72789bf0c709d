import { isDefined, isRecord } from 'helpers/values';

/**
 * Returns a partial response whose nulls are replaced by what the last response held there. Lists
 * are left as they are, since their items may have moved.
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
