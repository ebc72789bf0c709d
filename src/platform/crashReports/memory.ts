import { noop } from 'helpers/values';
import { recorder } from 'platform/recorder';
import type { CrashReports } from './port';

const note = (what: string) => (details: unknown) => recorder.note('crashReports', what, details);

export const crashReports: CrashReports = {
  start: noop,
  setAttributes: note('setAttributes'),
  setUserId: note('setUserId'),
  log: note('log'),
};
