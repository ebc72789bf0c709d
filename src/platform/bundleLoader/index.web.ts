import type { BundleLoader } from './port';

export const bundleLoader: BundleLoader = {
  getLaunchArguments: async () => [],
  async updateScriptBundle() {
    throw new Error('A browser runs the scripts of the address that it has opened');
  },
};
