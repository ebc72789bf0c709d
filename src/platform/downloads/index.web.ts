import type { SaveDownload } from './port';

export const saveDownload: SaveDownload = () =>
  Promise.reject(new Error('A browser saves downloads by itself'));
