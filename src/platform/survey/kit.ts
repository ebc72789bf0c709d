import { noop } from 'helpers/values';
import type { Survey } from './port';

// No package exists for this service, and no native interface is agreed. Nobody is asked anything.
export const survey: Survey = {
  start: () => Promise.reject(new Error('The survey kit is missing')),
  stop: noop,
  undoStop: noop,
  closeEngagement: async () => {},
  setCustomParameters: noop,
  setCallbacks: noop,
};
