import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { recorder as notebook } from './memory';
import type { Recorder } from './port';

const isProduction = buildSettings.KOVA_BUILD_ENV === 'production';

/** In production, the recorder stores nothing. */
export const recorder: Recorder = isProduction ? { ...notebook, note: noop } : notebook;

// Developers can read the records in the console with `recorder.read('analytics')`.
if (buildSettings.FEATURE_DEBUG_ENABLED === 'true' && !isProduction) {
  Object.assign(globalThis, { recorder });
}
