import type { Cookie, Cookies } from './port';

export const jar = new Map<string, Cookie & { url: string }>();

export const cookies: Cookies = {
  set: async (url, cookie) => {
    jar.set(cookie.name, { ...cookie, url });
  },
  clear: async () => jar.clear(),
};
