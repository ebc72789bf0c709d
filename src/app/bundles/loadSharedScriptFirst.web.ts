// Sets up the bundler's own way of fetching, which would otherwise replace ours.
import 'expo';
import { store } from 'core/store';
import { noop } from 'helpers/values';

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

/** `npm run build` keeps what late scripts share out of the page. It comes with the first of them. */
export function loadSharedScriptFirst() {
  const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')?.content;
  if (!shared) return;

  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (address) => {
    // The two travel side by side, but a late script must not run before the shared one.
    const link = download(address);
    try {
      await load(shared);
      await load(address);
    } finally {
      link.remove();
    }
  };

  // Whoever is signed in is sure to need it. If it fails now, the first late script asks again.
  const stopWatching = store.subscribe(() => {
    if (!store.getState().user.isAuthenticated) return;
    stopWatching();
    load(shared).catch(noop);
  });
}
