// Imported first, because this sets up the bundler's own loader, which would otherwise replace
// ours.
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
 * Makes the bundler load shared scripts before the late scripts that need them. `npm run build`
 * lists these dependencies in the page.
 */
export function loadSharedScriptsFirst() {
  const list = document.getElementById('shared-scripts')?.textContent;
  if (!list) return;

  const needs: Record<string, string[] | undefined> = JSON.parse(list);
  const load = globalThis.__loadBundleAsync;
  // The browser keeps a preload that was not used, even a failed one, and returns it to the next
  // request.
  const unusedPreloads = new Set<string>();

  globalThis.__loadBundleAsync = async (address) => {
    // Download all scripts in parallel, but run the late script only after the shared ones.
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
