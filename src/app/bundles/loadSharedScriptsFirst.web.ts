// Sets up the bundler's own way of fetching, which would otherwise replace ours.
import 'expo';

declare global {
  /** How the bundler fetches the script behind an `import()`. Each is fetched once. */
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

/** `npm run build` lists in the page which shared scripts each late script needs. */
export function loadSharedScriptsFirst() {
  const list = document.getElementById('shared-scripts')?.textContent;
  if (!list) return;

  const needs: Record<string, string[] | undefined> = JSON.parse(list);
  const load = globalThis.__loadBundleAsync;
  // The browser keeps a download that nobody took, even a failed one, for the next who asks.
  const unusedPreloads = new Set<string>();

  globalThis.__loadBundleAsync = async (address) => {
    // All travel side by side, but a late script must not run before the shared ones.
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
