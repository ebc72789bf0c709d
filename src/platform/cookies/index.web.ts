import { moveToMirror } from './moveToMirror';
import type { Cookie, Cookies } from './port';

const write = (...parts: (string | false | undefined)[]) => {
  // biome-ignore lint/suspicious/noDocumentCookie: half of the browsers have no cookie store.
  document.cookie = parts.filter(Boolean).join('; ');
};

const list = (): Cookie[] =>
  [...document.cookie.matchAll(/([^=; ]+)=([^;]*)/g)].map(([, name = '', value = '']) => ({
    name,
    value,
  }));

/** Returns, for example, "shop.orvo.com", "orvo.com" and "com". */
const getDomains = ({ hostname }: Location) =>
  hostname.split('.').map((_, index, labels) => labels.slice(index).join('.'));

async function set(_url: string, { name, value, domain, path, expires, secure }: Cookie) {
  write(
    `${name}=${value}`,
    domain && `Domain=${domain}`,
    path && `Path=${path}`,
    expires && `Expires=${new Date(expires).toUTCString()}`,
    secure && 'Secure',
    'SameSite=Lax',
  );
}

function remove(name: string) {
  // Cookies need the "Secure" attribute only if their name begins with "__Secure-" or "__Host-".
  // Some browsers reject it on local addresses, so leave it out for all others.
  const secure = /^__(Secure|Host)-/.test(name) && 'Secure';
  for (const domain of [undefined, ...getDomains(location)]) {
    write(`${name}=`, domain && `Domain=${domain}`, 'Path=/', secure, 'Max-Age=0');
  }
}

async function clear() {
  for (const { name } of list()) remove(name);
}

/** A browser has only one cookie store, and ignores cookies for other sites. */
export const cookies: Cookies = {
  set,
  clear,
  webView: {
    set: (url, cookie) => set(...moveToMirror(url, cookie)),
    read: async () => Object.fromEntries(list().map((cookie) => [cookie.name, cookie])),
    delete: async (_url, name) => remove(name),
    clear,
  },
};
