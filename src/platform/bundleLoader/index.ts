import { NativeModules, Platform } from 'react-native';
import type { BundleLoader } from './port';

// Only test builds contain these native modules, so look them up at each call.
const android: BundleLoader = {
  getLaunchArguments: async () => NativeModules.RemoteLoaderModule.getTophatLaunchArguments(),
  updateScriptBundle: async (url) => NativeModules.RemoteLoaderModule.updateScriptBundle(url),
};

const ios: BundleLoader = {
  getLaunchArguments: async () => NativeModules.BundleLoader.launchArguments.slice(1),
  updateScriptBundle: async (url) => NativeModules.BundleLoader.updateScriptBundle(url),
};

export const bundleLoader = Platform.OS === 'android' ? android : ios;
