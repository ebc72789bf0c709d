import { isDefined, isNotEmpty, isRecord } from 'helpers/values';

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

const isShown = (item: Fields) => isNotEmpty(item.media) || textFields.some((name) => item[name]);

/**
 * Tells complete items from those that an editor has only started. Screens find buttons by their key,
 * pictures also by their position, and list the others as they are.
 */
const isComplete: Record<string, (item: Fields) => unknown> = {
  cta: ({ key }) => key,
  media: ({ key, asset }) => key || asset,
  section: isShown,
  children: isShown,
};

function readList(name: string, list: readonly unknown[]) {
  const items = list.filter(isDefined);
  const check = isComplete[name];
  if (!check) return items;
  const complete = items.filter((item) => isRecord(item) && check(item));
  // With the same key, the first of several items would be shown in place of the others. Buttons keep
  // an empty key, because some screens leave them out then.
  return (complete.length > 0 ? complete : items).map((item, index) =>
    isRecord(item) && !item.key ? { ...item, key: name === 'cta' ? '' : `unnamed-${index}` } : item,
  );
}

/**
 * Repairs common slips, so that they affect nothing else: texts of another type, spaces around a key
 * or an address, and incomplete items among complete ones.
 */
function readField(name: string, value: unknown) {
  if (!textFields.includes(name)) {
    return Array.isArray(value) ? readList(name, value) : (value ?? undefined);
  }
  if (typeof value !== 'string') return undefined;
  return name === 'key' || name === 'url' ? value.trim() : value;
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
