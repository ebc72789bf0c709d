import type { OpenInBrowser } from './port';

export const openedInBrowser: string[] = [];

export const openInBrowser: OpenInBrowser = async (url) => {
  openedInBrowser.push(url);
};
