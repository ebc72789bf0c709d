import type { Cookies } from './port';

const write = (...parts: (string | false | undefined)[]) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing in half of the browsers.
  document.cookie = parts.filter(Boolean).join('; ');
};

/** "shop.orvo.com", "orvo.com", "com" */
const getDomains = ({ hostname }: Location) =>
  hostname.split('.').map((_, index, labels) => labels.slice(index).join('.'));

/** A browser ignores cookies for other sites than its page's own. */
export const cookies: Cookies = {
  async set(_, { name, value, domain, path, secure }) {
    write(
      `${name}=${value}`,
      domain && `Domain=${domain}`,
      path && `Path=${path}`,
      secure && 'Secure',
      'SameSite=Lax',
    );
  },

  async clear() {
    const names = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
    for (const name of names) {
      for (const domain of [undefined, ...getDomains(location)]) {
        write(`${name}=`, domain && `Domain=${domain}`, 'Path=/', 'Secure', 'Max-Age=0');
      }
    }
  },
};
