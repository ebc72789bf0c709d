import { isDefined } from 'helpers/values';

export type QueryParams = Readonly<Record<string, unknown>>;

/**
 * Encodes nested parameters: `{ query: { key: { $in: ['a'] } } }` becomes `query[key][$in][0]=a`,
 * with percent-encoded names and values.
 */
export const toQueryString = (params: QueryParams): string =>
  Object.entries(params)
    .flatMap(([name, value]) => toPairs(name, value))
    .join('&');

function toPairs(name: string, value: unknown): string[] {
  if (!isDefined(value)) return [];
  if (typeof value !== 'object') return [`${encode(name)}=${encode(String(value))}`];
  return Object.entries(value).flatMap(([inner, leaf]) => toPairs(`${name}[${inner}]`, leaf));
}

// Also encodes the five characters that RFC 3986 reserves but `encodeURIComponent` leaves as they
// are.
const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
