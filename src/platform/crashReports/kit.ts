import { getCrashlytics, log, setAttributes, setUserId } from '@react-native-firebase/crashlytics';
import { noop } from 'helpers/values';
import type { CrashReports } from './port';

export const crashReports: CrashReports = {
  // The kit reports uncaught script errors only after its first use.
  start: () => void getCrashlytics(),
  setAttributes: (attributes) => void setAttributes(getCrashlytics(), attributes).catch(noop),
  setUserId: (id) => void setUserId(getCrashlytics(), id).catch(noop),
  log: (line) => log(getCrashlytics(), line),
};
