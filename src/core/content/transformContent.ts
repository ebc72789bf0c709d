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

/** These fields are always strings. The app formats and searches them without further checks. */
const textFields = [
  'key',
  'url',
  'title',
  'page_title',
  'heading',
  'sub_heading',
  'text',
  'body',
  'body_text',
  'description',
  'caption',
  'disclaimer',
];
/** Screens find the items of these lists by their keys or positions. */
const keyedLists = ['cta', 'media', 'section', 'children'];

/**
 * Repairs common slips, so that they affect nothing else: texts of another type, spaces around a key
 * or an address, and items without a key among others that have one.
 */
function readField(name: string, value: unknown) {
  if (textFields.includes(name)) {
    if (typeof value !== 'string') return undefined;
    return name === 'key' || name === 'url' ? value.trim() : value;
  }
  if (!Array.isArray(value)) return value ?? undefined;
  const items: unknown[] = value.filter(isDefined);
  if (!keyedLists.includes(name)) return items;
  // Pictures are often found by their position, and in some content no item has a key.
  const complete = items.filter((item) => isRecord(item) && (item.key || item.asset));
  return (complete.length > 0 ? complete : items).map((item) =>
    isRecord(item) ? { key: '', ...item } : item,
  );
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
