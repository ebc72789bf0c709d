import { isDefined } from 'helpers/values';

type Fields = Record<string, unknown>;
type Identity = { id: string; type: string };

/** One item of an answer, in the JSON:API form. */
export type ContentResource<Attributes = Fields> = Partial<Identity> & {
  attributes?: Attributes;
  relationships?: Record<string, { data?: Partial<Identity>[] }>;
};

export type ContentResponse<Attributes = Fields> = {
  data?: ContentResource<Attributes>[];
  included?: ContentResource[];
};

/** Reads an answer as it stands. What editors left empty arrives as null, and is dropped. */
export const parseContent = <Attributes = Fields>(body: string): ContentResponse<Attributes> =>
  JSON.parse(body, (_, value) =>
    Array.isArray(value) ? value.filter(isDefined) : (value ?? undefined),
  ) ?? {};

/** Each resource as one plain record, with the included items that it names in their places. */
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

/** Each resource as one plain record of its attributes alone. */
export function transformContentWithoutIncludes<Item = Fields>(body: string) {
  const { data } = parseContent(body);
  const records = data?.map(({ id = '', type = '', attributes }) => ({ ...attributes, id, type }));
  return (records ?? null) as (Item & Identity)[] | null;
}
