import { createElement } from 'react';
import type { SessionReplay } from './port';
import { createRecordedReplay } from './simulated';

const listeners = new Set<(link: string) => void>();

export const sessionReplay: SessionReplay = {
  ...createRecordedReplay(),
  subscribeToLink(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  Mask: ({ children }) => createElement('masked', null, children),
  WebViewWrapper: ({ children }) => createElement('replayed', null, children),
};

export const reportReplayLink = (link: string) => {
  for (const listener of listeners) listener(link);
};
