import { isDefined } from 'helpers/values';

export type QueryParams = Readonly<Record<string, unknown>>;

/** `{ query: { key: { $in: ['a'] } } }` travels as `query[key][$in][0]=a`, percent-encoded. */
export const toQueryString = (params: QueryParams): string =>
  Object.entries(params)
    .flatMap(([name, value]) => toPairs(name, value))
    .join('&');

function toPairs(name: string, value: unknown): string[] {
  if (!isDefined(value)) return [];
  if (typeof value !== 'object') return [`${encode(name)}=${encode(String(value))}`];
  return Object.entries(value).flatMap(([inner, leaf]) => toPairs(`${name}[${inner}]`, leaf));
}

// RFC 3986 reserves five characters that JavaScript leaves alone.
const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
