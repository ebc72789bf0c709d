import { noop } from 'helpers/values';
import { recorder } from 'platform/simulation/recorder';
import type { SessionReplay } from './port';

const note = (call: string, details?: unknown) => recorder.note('sessionReplay', call, details);

export function createRecordedReplay(): SessionReplay {
  let isOptedIn = false;
  const send = (call: string, details: unknown) => isOptedIn && note(call, details);

  return {
    optIn() {
      isOptedIn = true;
      note('optIn');
    },
    optOut() {
      isOptedIn = false;
      note('optOut');
    },
    start: () => note('start'),
    setDefaultMasking: (isMasked) => note('setDefaultMasking', isMasked),
    sendVariable: (key, value) => send('sendVariable', { key, value }),
    sendScreenView: (name) => send('sendScreenView', name),
    handleUrl: (url) => send('handleUrl', url),
    subscribeToLink: () => noop,
    Mask: ({ children }) => children,
    WebViewWrapper: ({ children }) => children,
  };
}

/** Records what would have been sent. */
export const sessionReplay = createRecordedReplay();
