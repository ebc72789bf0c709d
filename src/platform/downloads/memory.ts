import type { Download, Downloads } from './port';

export const savedDownloads: Download[] = [];

export const downloads: Downloads = {
  async save(download) {
    savedDownloads.push(download);
    return { status: 200, file: `file:///downloads/${download.name}` };
  },
  async clear() {
    savedDownloads.length = 0;
  },
};
