import type { Downloads } from './port';

export const downloads: Downloads = {
  save: () => Promise.reject(new Error('A browser saves downloads by itself')),
  clear: async () => {},
};
