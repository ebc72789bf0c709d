import { KovaEnvironmentVariables } from 'config/settings';
import { theme } from 'design/theme';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { device } from 'platform/device';
import { push } from 'platform/push';
import { logCleanUpFailure, pushCleanUp } from './pushCleanUp';

/**
 * Up to this Android version, apps can send notifications without asking the customer for
 * permission.
 */
const LAST_ANDROID_WITHOUT_PERMISSION = 12;

async function takeOff() {
  await push.takeOff({
    default: {
      appKey: KovaEnvironmentVariables.getValue('AIRSHIP_APP_KEY'),
      appSecret: KovaEnvironmentVariables.getValue('AIRSHIP_APP_SECRET'),
    },
    site: 'us',
    urlAllowList: ['*'],
    android: {
      notificationConfig: { icon: 'ic_notification', accentColor: theme.notification.accentColor },
    },
  });

  const { os } = device;
  const version = Number(device.systemVersion || Number.NaN);
  if (os === 'android' && version <= LAST_ANDROID_WITHOUT_PERMISSION) {
    await push.setUserNotificationsEnabled(true);
  }
  if (os === 'ios') await push.ios.setAutobadgeEnabled(true);
  // The app shows the operator's own page of messages instead of the push service's.
  await push.setAutoLaunchDefaultMessageCenter(false);
  if (os === 'ios') await push.ios.setForegroundPresentationOptions(['list', 'badge', 'sound']);
}

/** Starts the push service in the background. The app does not wait for it. */
export function initialiseUrbanAirship() {
  if (!push.isAvailable()) return;
  takeOff()
    .catch((failure) => logError('UrbanAirship initialisation error', describeFailure(failure)))
    .then(pushCleanUp.settle)
    .catch(logCleanUpFailure);
}
