import { buildSettings } from 'platform/buildSettings';
import { recorder } from './memory';

// Developers read along in the console: recorder.read('analytics').
if (
  buildSettings.FEATURE_DEBUG_ENABLED === 'true' &&
  buildSettings.KOVA_BUILD_ENV !== 'production'
) {
  Object.assign(globalThis, { recorder });
}

export { recorder };
