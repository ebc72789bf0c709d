import type { Download, SaveDownload } from './port';

export const savedDownloads: Download[] = [];

export const saveDownload: SaveDownload = async (download) => {
  savedDownloads.push(download);
  return { status: 200, file: `file:///documents/${download.name}` };
};
