import { recorder } from 'platform/simulation/recorder';
import type { BundleLoader } from './port';

export const bundleLoader: BundleLoader = {
  getLaunchArguments: async () => [],
  updateScriptBundle: async (url) => recorder.note('bundleLoader', 'updateScriptBundle', url),
};
