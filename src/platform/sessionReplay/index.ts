import { noop } from 'helpers/values';
import type { SessionReplay } from './port';

// Nothing is recorded until the service's own kit is installed.
export const sessionReplay: SessionReplay = {
  subscribeToLink: () => noop,
  Mask: ({ children }) => children,
};
