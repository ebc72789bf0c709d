import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { editions, type Item, type Locale, Publication } from './editor/publish';

/**
 * The minimum time between two checks for changed files, in milliseconds. A screen sends many
 * requests at once, and they do not each need a check.
 */
const CHECK_INTERVAL = 250;

/**
 * Returns a function that lists the content exported by the files in a folder. After a file has
 * changed, the function loads all files again.
 */
export function openLibrary(folder: string) {
  let shelf = new Map<string, Record<Locale, Item[]>>();
  let version = '';
  let lastCheck = Number.NEGATIVE_INFINITY;

  function refresh() {
    const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
      .sort()
      .map((name) => join(folder, name));
    const found = files.map((file) => `${file} ${statSync(file).mtimeMs}`).join();
    if (found === version) return;
    version = found;

    for (const file of files) delete require.cache[file];
    const before = shelf;
    shelf = new Map();
    for (const file of files) {
      const items = readFile(file) ?? before.get(file);
      if (items) shelf.set(file, items);
    }
  }

  return (locale: Locale): Item[] => {
    if (Math.abs(Date.now() - lastCheck) > CHECK_INTERVAL) {
      refresh();
      lastCheck = Date.now();
    }
    return [...shelf.values()].flatMap((items) => items[locale]);
  };
}

/** Returns undefined if the file has an error. Its last working version then stays in use. */
function readFile(file: string) {
  try {
    const exported = Object.values(require(file)).flat();
    const publications = exported.filter((value) => value instanceof Publication);
    const read = (locale: Locale) =>
      publications.flatMap(({ itemsFor }) => itemsFor(editions[locale]));
    return { 'en-gb': read('en-gb'), 'en-ie': read('en-ie') };
  } catch (failure) {
    console.error(`Could not load ${file}. Its last working version stays in use.`, failure);
  }
}
