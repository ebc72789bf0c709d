import { isDefined, isRecord } from 'helpers/values';

type Fields = Record<string, unknown>;
type Identity = { id: string; type: string };

/** One item of a response in JSON:API format. */
export type ContentResource<Attributes = Fields> = Partial<Identity> & {
  attributes?: Attributes;
  relationships?: Record<string, { data?: Partial<Identity>[] }>;
};

export type ContentResponse<Attributes = Fields> = {
  data?: ContentResource<Attributes>[];
  included?: ContentResource[];
};

/** Screens search these lists by the keys of their items. */
const keyedLists = ['cta', 'media', 'section', 'children'];

/** Repairs common slips: items without a key, and spaces around a key or an address. */
function readField(name: string, value: unknown) {
  if (['key', 'url'].includes(name) && typeof value === 'string') return value.trim();
  if (!Array.isArray(value)) return value ?? undefined;
  const items: unknown[] = value.filter(isDefined);
  if (!keyedLists.includes(name)) return items;
  return items.map((item) => (isRecord(item) ? { key: '', ...item } : item));
}

/**
 * Parses a response without changing its structure. Removes nulls, which stand for fields that
 * editors left empty.
 */
export const parseContent = <Attributes = Fields>(body: string): ContentResponse<Attributes> =>
  JSON.parse(body, readField) ?? {};

/** Returns one plain object per resource, with references replaced by the included items. */
export function transformContent<Item = Fields>(body: string) {
  const { data, included = [] } = parseContent(body);
  const attributesOf = ({ type, id }: Partial<Identity>) => ({
    ...included.find((item) => item.type === type && item.id === id)?.attributes,
  });

  const records = data?.map(({ id = '', type = '', attributes, relationships = {} }) => ({
    id,
    type,
    ...attributes,
    ...Object.fromEntries(
      Object.entries(relationships).map(([name, { data }]) => [name, data?.map(attributesOf)]),
    ),
  }));
  return (records ?? null) as (Item & Identity)[] | null;
}

/** Returns one plain object per resource, with its attributes but without its relationships. */
export function transformContentWithoutIncludes<Item = Fields>(body: string) {
  const { data } = parseContent(body);
  const records = data?.map(({ id = '', type = '', attributes }) => ({ ...attributes, id, type }));
  return (records ?? null) as (Item & Identity)[] | null;
}
