import { noop } from 'helpers/values';
import { recorder } from 'platform/simulation/recorder';
import type { CrashReports } from './port';

const note = (what: string) => (details: unknown) => recorder.note('crashReports', what, details);

/** Records what would have been sent. */
export const crashReports: CrashReports = {
  start: noop,
  setAttributes: note('setAttributes'),
  setUserId: note('setUserId'),
  log: note('log'),
};
