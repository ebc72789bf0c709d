import { forceUpgrade } from 'config/copy/gates';
import { describeFailure } from 'helpers/describeFailure';
import { device } from 'platform/device';
import { restart } from 'platform/restart';
import { Linking } from 'react-native';

function determineAppStoreLink() {
  if (device.hasHuaweiServices) return forceUpgrade.appGallery;
  return device.os === 'ios' ? forceUpgrade.appStore : forceUpgrade.playStore;
}

/**
 * Opens the app's page in the phone's store. In a browser, reloads the page to get the latest
 * version.
 */
export async function navigateToAppStore() {
  if (device.os === 'web') return restart();
  const link = determineAppStoreLink();
  try {
    if (link && (await Linking.canOpenURL(link))) await Linking.openURL(link);
  } catch (failure) {
    console.error('Could not open the app store', describeFailure(failure));
  }
}
