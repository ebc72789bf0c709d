import { join } from 'node:path';
import { isRecord } from 'helpers/values';
import settings from '../../environments/local.json';
import { json, type Service } from '../http';
import { collections } from './collections';
import { editions, type Publication } from './editor/publish';
import { matches, readFilter, readIncludes } from './filters';
import { openLibrary } from './openLibrary';
import { toDocument } from './toDocument';

export const readLibrary = openLibrary(join(__dirname, 'library'));

// Loaded at start-up, so that the first request does not have to wait.
readLibrary('en-gb');

/** The content service, which serves the files of `library/`. */
export function createContent() {
  let added: Publication[] = [];
  const withdrawn = new Set<unknown>();

  const isWithdrawn = (item: unknown) => isRecord(item) && withdrawn.has(item.key);

  /** Parses a record for a response: without withdrawn items, and with absolute addresses. */
  const prepare = (record: string, origin: string): Record<string, unknown> =>
    JSON.parse(record, (_, value) => {
      if (Array.isArray(value)) return value.filter((item) => !isWithdrawn(item));
      if (typeof value !== 'string') return value;
      return value
        .replace(/^\/stand-in\//, `${origin}/stand-in/`)
        .replace('=%2Fstand-in%2F', `=${encodeURIComponent(`${origin}/stand-in/`)}`);
    });

  const respond: Service = ({ url, headers }) => {
    const isKnown =
      headers.get('apiKey') === settings.ORVO_CONTENT_API_KEY &&
      headers.get('accessToken') === settings.ORVO_CONTENT_API_TOKEN;
    if (!isKnown) return json({ message: 'Unknown key or token' }, 401);

    const { origin, pathname, searchParams } = new URL(url);
    const [name, collection] =
      Object.entries(collections).find(
        ([, { path }]) => pathname === settings.ORVO_CONTENT_API_URL + path,
      ) ?? [];
    if (!collection) return json({ message: `No collection at ${pathname}` }, 404);

    const locale = searchParams.get('locale') === 'en-ie' ? 'en-ie' : 'en-gb';
    const filter = readFilter(searchParams);
    const found = added
      .flatMap(({ itemsFor }) => itemsFor(editions[locale]))
      .concat(readLibrary(locale))
      .filter((item) => item.collection === name)
      .filter(({ fields }) => matches({ ...fields }, filter) && !isWithdrawn(fields))
      .map(({ fields }) => JSON.stringify(fields));
    // A content pod that appears on several pages is sent only once.
    const records = [...new Set(found)].map((record) => prepare(record, origin));

    const document = toDocument(records, collection, readIncludes(searchParams));
    return json(document, 200, { 'cache-control': 'no-store' });
  };

  return {
    respond,
    /** Adds content for a test. A page replaces the library's page with the same key. */
    publish: (...publications: Publication[]) => void added.unshift(...publications),
    /** Removes the page, pod, section, button or picture with this full key. */
    withdraw: (key: string) => void withdrawn.add(key),
    clear() {
      added = [];
      withdrawn.clear();
    },
  };
}
