import { recorder } from 'platform/simulation/recorder';
import type { Survey, SurveyCallbacks, SurveyEvent } from './port';

const note = (what: string, details?: unknown) => recorder.note('survey', what, details);

let isStopped = true;
let callbacks: SurveyCallbacks | undefined;

/** Records what would have been sent, and never shows a survey. */
export const survey: Survey = {
  start: async () => note('start'),
  stop() {
    isStopped = true;
    note('stop');
  },
  undoStop() {
    isStopped = false;
  },
  closeEngagement: async () => note('closeEngagement'),
  setCustomParameters(parameters) {
    if (!isStopped) note('setCustomParameters', parameters);
  },
  setCallbacks(next) {
    callbacks = next;
  },
};

export function reportSurveyEvent(callback: keyof SurveyCallbacks, event: SurveyEvent) {
  if (!isStopped) callbacks?.[callback](event);
}
