import { noop } from 'helpers/values';
import type { Survey } from './port';

// A stub that never shows a survey, because this service has no package and no agreed native
// interface.
export const survey: Survey = {
  start: () => Promise.reject(new Error('The survey kit is missing')),
  stop: noop,
  undoStop: noop,
  closeEngagement: async () => {},
  setCustomParameters: noop,
  setCallbacks: noop,
};
