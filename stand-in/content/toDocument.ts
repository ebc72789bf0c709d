import { createHash } from 'node:crypto';
import type { Collection } from './collections';

type Fields = Record<string, unknown>;
type Resource = { id: string; type: string; attributes: Fields; relationships: Fields };

/**
 * Converts records to a JSON:API document. A record can set the id and type of its resource as
 * `_id` and `_type`. By default, the id is a hash of the record, and the type is the name of its
 * collection or field.
 */
export function toDocument(
  records: Fields[],
  { path, related = [] }: Collection,
  includes: string[],
) {
  const included = new Map<string, Resource>();
  const isIncluded = (place: string) => includes.some((path) => `${path}.`.startsWith(`${place}.`));

  function toResource(record: Fields, type: string, prefix = ''): Resource {
    const { _id = digest(record), _type = type, ...fields } = record;
    const resource: Resource = {
      id: String(_id),
      type: String(_type),
      attributes: {},
      relationships: {},
    };

    for (const [name, value] of Object.entries(fields)) {
      const place = prefix + name;
      if (!value || !related.includes(place)) {
        resource.attributes[name] = value;
        continue;
      }
      const refer = (item: object) => {
        const other = toResource({ ...item }, name, `${place}.`);
        if (isIncluded(place)) included.set(`${other.type} ${other.id}`, other);
        return { id: other.id, type: other.type };
      };
      resource.relationships[name] = {
        data: Array.isArray(value) ? value.map(refer) : refer(value),
      };
    }
    return resource;
  }

  const data = records.map((record) => toResource(record, path.slice(path.lastIndexOf('/') + 1)));
  return { data, included: [...included.values()] };
}

const digest = (record: Fields) =>
  createHash('sha256').update(JSON.stringify(record)).digest('hex').slice(0, 16);
