import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { divideShared } from './divideShared';
import { readModules } from './readModules';

const SHARED_TAG = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/;
const SIGNED_IN_TAG = '<template id="signed-in-scripts">';

const preload = (address: string) => `<link rel="preload" as="script" href="${address}" />`;

const fingerprint = (code: string) => createHash('sha256').update(code).digest('hex').slice(0, 16);

/**
 * Splits up the web export's shared script. The export puts all modules that two on-demand scripts
 * share into that one script, and loads it before the app. This function divides it into pieces,
 * and adds a list to the page that says which pieces each on-demand script needs.
 * `loadSharedScriptsFirst` reads that list.
 */
export function splitSharedScript(folder: string) {
  const pageFile = join(folder, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const [tag, shared] = page.match(SHARED_TAG) ?? [];
  if (!tag || !shared) return;

  const read = (address: string) => readModules(readFileSync(join(folder, address), 'utf8'));
  const home = posix.dirname(shared);
  const late = readdirSync(join(folder, home))
    .map((name) => `${home}/${name}`)
    .filter((address) => address.endsWith('.js') && !page.includes(address));
  const first = late.find((address) => address.includes('/behindSignIn-'));

  const shares = divideShared(
    read(shared),
    Object.fromEntries(late.map((address) => [address, read(address)])),
    { first, smallest: 30_000 },
  );

  const needs: Record<string, string[]> = {};
  for (const { modules, users } of shares) {
    const code = modules.map(({ code }) => code).join('\n');
    const address = `${home}/shared-${fingerprint(code)}.js`;
    writeFileSync(join(folder, address), code);
    for (const user of users) needs[user] = [...(needs[user] ?? []), address];
  }
  rmSync(join(folder, shared));

  const list = `<script type="application/json" id="shared-scripts">${JSON.stringify(needs)}</script>`;
  const signedIn = first ? [...(needs[first] ?? []), first] : [];
  writeFileSync(
    pageFile,
    page
      .replace(tag, list)
      .replace(SIGNED_IN_TAG, (opening) => opening + signedIn.map(preload).join('')),
  );
}
