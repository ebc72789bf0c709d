import type { Cookie, Cookies } from './port';

export const jar = new Map<string, Cookie & { url: string }>();

async function set(url: string, cookie: Cookie) {
  jar.set(cookie.name, { ...cookie, url });
}

const clear = async () => jar.clear();

export const cookies: Cookies = {
  set,
  clear,
  webView: {
    set,
    clear,
    read: async () => Object.fromEntries(jar),
    delete: async (_url, name) => void jar.delete(name),
  },
};
