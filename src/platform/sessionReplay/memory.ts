import { createElement } from 'react';
import type { SessionReplay } from './port';
import { createRecordedReplay } from './simulated';

export const sessionReplay: SessionReplay = {
  ...createRecordedReplay(),
  Mask: ({ children }) => createElement('masked', null, children),
  WebViewWrapper: ({ children }) => createElement('replayed', null, children),
};
