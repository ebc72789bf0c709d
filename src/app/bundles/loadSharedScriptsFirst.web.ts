// Import `expo` first, because it installs the bundler's own loader. Importing it later would
// replace the loader that this file installs.
import 'expo';

declare global {
  /** The bundler's function that loads the script for an `import()`. Each script is loaded once. */
  var __loadBundleAsync: (address: string) => Promise<void>;
}

function download(href: string) {
  const link = Object.assign(document.createElement('link'), {
    rel: 'preload',
    as: 'script',
    href,
  });
  document.head.append(link);
  return link;
}

/**
 * Scripts that load on demand can depend on shared scripts. Makes the bundler load the shared
 * scripts first. `npm run build` lists these dependencies in the page.
 */
export function loadSharedScriptsFirst() {
  const list = document.getElementById('shared-scripts')?.textContent;
  if (!list) return;

  const needs: Record<string, string[] | undefined> = JSON.parse(list);
  const load = globalThis.__loadBundleAsync;
  // The browser keeps an unused preload, even a failed one, and returns it to the next request for
  // the same script.
  const unusedPreloads = new Set<string>();

  globalThis.__loadBundleAsync = async (address) => {
    // Download all scripts in parallel, but run the requested script only after the shared ones.
    const link = download(address);
    const mayBeStale = unusedPreloads.has(address);
    unusedPreloads.add(address);
    try {
      await Promise.all(needs[address]?.map((shared) => load(shared)) ?? []);
      unusedPreloads.delete(address);
      await (mayBeStale ? load(address).catch(() => load(address)) : load(address));
    } finally {
      link.remove();
    }
  };
}
