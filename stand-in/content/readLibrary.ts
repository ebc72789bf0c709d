import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { Publication } from './editor/publish';

const folder = join(__dirname, 'library');

let shelf = { version: '', publications: [] as Publication[] };

/** Whatever the files of `library/` export. They are read again once one of them has changed. */
export function readLibrary(): readonly Publication[] {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .sort()
    .map((name) => join(folder, name));

  const version = files.map((file) => `${file} ${statSync(file).mtimeMs}`).join();
  if (version !== shelf.version) {
    for (const file of files) delete require.cache[file];
    const exported = files.flatMap((file) => Object.values(require(file)).flat());
    shelf = { version, publications: exported.filter((value) => value instanceof Publication) };
  }
  return shelf.publications;
}
